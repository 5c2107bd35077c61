/** The length of "xx.xx.xx-xxx.xx". */
export const WHOLE_REGISTRY_NUMBER = 15;

/**
 * The separators, by index of the digit that follows. They appear together with that digit, so that deleting works.
 */
const signs: Record<number, string> = { 2: '.', 4: '.', 6: '-', 9: '.' };

export const digitsOf = (text: string) => text.replace(/\D/g, '').slice(0, 11);

/** Formats a partly typed number as on an identity card. */
export const formatRegistryNumber = (text: string) =>
  Array.from(digitsOf(text), (digit, index) => `${signs[index] ?? ''}${digit}`).join('');
