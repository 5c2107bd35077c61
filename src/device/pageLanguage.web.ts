import { untilIdle } from '@/utils/untilIdle';

/** Screen readers choose their voice by it, and browsers where to break words and what to translate. */
export const setPageLanguage = (language: string): void => {
  document.documentElement.lang = language;
  void untilIdle()
    .then(() => import('./parts/translatedTexts'))
    .catch(() => undefined);
};
