/** On a phone, the screen reader uses the system's language. */
export const setPageLanguage = (_language: string): void => undefined;
