import { prepareLook } from '@/shared/prepareLook';
import { createLogger } from '@/utils/logger';
import { retry } from '@/utils/retry';
import { loadFirstTexts, type LanguageCode } from '@/utils/translate';

const logger = createLogger('App');

/**
 * Loads what every screen needs. In a browser the texts are a separate file, which is requested until it is loaded.
 */
export const loadFontsAndTexts = async (language: LanguageCode) => {
  const look = prepareLook().catch(error => logger.warn('The fonts could not be loaded', error));
  await Promise.all([look, retry(() => loadFirstTexts(language), 2000, Infinity)]);
};
