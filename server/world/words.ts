/** The words of a text as people type them: accents and capitals do not count. */
export const wordsOf = (...texts: string[]): string[] =>
  texts
    .join(' ')
    .normalize('NFD')
    .replaceAll(/\p{M}/gu, '')
    .toLowerCase()
    .split(/[^\p{L}\p{N}]+/u)
    .filter(Boolean);
