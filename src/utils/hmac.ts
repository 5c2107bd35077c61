import { CryptoDigestAlgorithm, digest } from 'expo-crypto';

const BLOCK = 64;
const sha256 = async (bytes: Uint8Array<ArrayBuffer>) =>
  new Uint8Array(await digest(CryptoDigestAlgorithm.SHA256, bytes));

const joined = (first: Uint8Array, second: Uint8Array) => {
  const bytes = new Uint8Array(first.length + second.length);
  bytes.set(first);
  bytes.set(second, first.length);
  return bytes;
};

/** HMAC-SHA256 of a text. The key is used as UTF-8, even if it looks like Base64 or hexadecimal. */
export const hmacSha256 = async (key: string, text: string): Promise<Uint8Array> => {
  const encoder = new TextEncoder();
  const keyBytes = new Uint8Array(encoder.encode(key));
  const block = new Uint8Array(BLOCK);
  block.set(keyBytes.length > BLOCK ? await sha256(keyBytes) : keyBytes);
  const padded = (pad: number) => block.map(byte => byte ^ pad);
  return sha256(joined(padded(0x5c), await sha256(joined(padded(0x36), encoder.encode(text)))));
};
