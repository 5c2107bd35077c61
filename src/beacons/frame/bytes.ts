/** Parses hexadecimal text in upper or lower case; throws if it is invalid. */
export const toByteArray = (text: string): Uint8Array => {
  if (text.length % 2 || /[^\da-f]/i.test(text)) throw new Error(`This is no hexadecimal text: "${text}"`);
  return Uint8Array.from({ length: text.length / 2 }, (_, i) => parseInt(text.slice(2 * i, 2 * i + 2), 16));
};

export const toHexString = (bytes: Uint8Array): string =>
  Array.from(bytes, byte => byte.toString(16).padStart(2, '0')).join('');

/** Big-endian. */
export const toNumber = (bytes: Uint8Array): number => bytes.reduce((sum, byte) => sum * 256 + byte, 0);
