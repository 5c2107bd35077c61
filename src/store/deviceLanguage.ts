import { getPreferredLanguages } from '@/device/facts';
import type { LanguageCode } from '@/utils/translate';

const isSpoken = (code: string): code is LanguageCode => code === 'nl' || code === 'fr' || code === 'en';

/** The first of the phone's preferred languages that the app supports. */
export const getDeviceBasedLanguage = (): LanguageCode => {
  try {
    return getPreferredLanguages().find(isSpoken) ?? 'en';
  } catch {
    return 'en';
  }
};
