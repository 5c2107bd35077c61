/** "xx.xx.xx-xxx.xx" */
export const WHOLE_REGISTRY_NUMBER = 15;

/** Before which digit each sign stands: it appears with that digit, so that it can be deleted again. */
const signs: Record<number, string> = { 2: '.', 4: '.', 6: '-', 9: '.' };

export const digitsOf = (text: string) => text.replace(/\D/g, '').slice(0, 11);

/** The number as it stands on an identity card, as far as it is typed. */
export const formatRegistryNumber = (text: string) =>
  Array.from(digitsOf(text), (digit, index) => `${signs[index] ?? ''}${digit}`).join('');
