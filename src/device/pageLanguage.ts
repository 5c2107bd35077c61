/** A phone's screen reader takes the phone's language. */
export const setPageLanguage = (_language: string): void => undefined;
