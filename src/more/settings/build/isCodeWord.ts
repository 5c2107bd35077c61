/** Where no word is set, nothing opens the door, an empty entry neither. */
export const isCodeWord = (entered: string, codeWord: string) => codeWord !== '' && entered === codeWord;
