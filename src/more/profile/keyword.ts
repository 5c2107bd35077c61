/** Whoever is still typing has made no mistake yet. */
export const isWrongWord = (typed: string, keyword: string) =>
  typed.length >= keyword.length && typed !== keyword;
