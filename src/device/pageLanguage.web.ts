/** Screen readers choose their voice by it, and browsers where to break words and what to translate. */
export const setPageLanguage = (language: string): void => {
  document.documentElement.lang = language;
};
