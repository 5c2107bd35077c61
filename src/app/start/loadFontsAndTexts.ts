import { prepareLook } from '@/shared/prepareLook';
import { createLogger } from '@/utils/logger';
import { retry } from '@/utils/retry';
import { loadFirstTexts, type LanguageCode } from '@/utils/translate';

const logger = createLogger('App');

/**
 * Letters and texts, which every screen needs. In a browser the texts are a file of their own: when the connection
 * fails just then, they are asked for until they come.
 */
export const loadFontsAndTexts = async (language: LanguageCode) => {
  const look = prepareLook().catch(error => logger.warn('The fonts could not be loaded', error));
  await Promise.all([look, retry(() => loadFirstTexts(language), 2000, Infinity)]);
};
