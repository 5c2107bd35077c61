/** Two characters per byte, in either case; what is no hexadecimal number is refused. */
export const toByteArray = (text: string): Uint8Array => {
  if (text.length % 2 || /[^\da-f]/i.test(text)) throw new Error(`This is no hexadecimal text: "${text}"`);
  return Uint8Array.from({ length: text.length / 2 }, (_, i) => parseInt(text.slice(2 * i, 2 * i + 2), 16));
};

export const toHexString = (bytes: Uint8Array): string =>
  Array.from(bytes, byte => byte.toString(16).padStart(2, '0')).join('');

/** Vehicles send the highest byte first. */
export const toNumber = (bytes: Uint8Array): number => bytes.reduce((sum, byte) => sum * 256 + byte, 0);
