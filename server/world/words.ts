/** The words of a text, without accents and in lower case. */
export const wordsOf = (...texts: string[]): string[] =>
  texts
    .join(' ')
    .normalize('NFD')
    .replaceAll(/\p{M}/gu, '')
    .toLowerCase()
    .split(/[^\p{L}\p{N}]+/u)
    .filter(Boolean);
