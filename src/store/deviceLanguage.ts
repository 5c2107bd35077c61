import { getPreferredLanguages } from '@/device/facts';

export type Language = 'nl' | 'fr' | 'en';

const isSpoken = (code: string): code is Language => code === 'nl' || code === 'fr' || code === 'en';

/** The first of the phone's preferred languages that the app speaks. */
export const getDeviceBasedLanguage = (): Language => {
  try {
    return getPreferredLanguages().find(isSpoken) ?? 'en';
  } catch {
    return 'en';
  }
};
