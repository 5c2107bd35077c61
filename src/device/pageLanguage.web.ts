import { untilIdle } from '@/utils/untilIdle';

/** Used by screen readers for their voice, and by browsers for hyphenation and translation. */
export const setPageLanguage = (language: string): void => {
  document.documentElement.lang = language;
  void untilIdle()
    .then(() => import('./parts/translatedTexts'))
    .catch(() => undefined);
};
