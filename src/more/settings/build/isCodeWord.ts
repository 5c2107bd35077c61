/** Always false if no code word is configured, also for an empty text. */
export const isCodeWord = (entered: string, codeWord: string) => codeWord !== '' && entered === codeWord;
