/** The beginning of the word isn't wrong, since the traveller is still typing. */
export const isWrongWord = (typed: string, keyword: string) =>
  typed.length >= keyword.length && typed !== keyword;
