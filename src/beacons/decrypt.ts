import { BEACON_CIPHER_KEY } from '@/config/buildConfig';
import { createCipher } from './frame/cipher';

let cipher: ReturnType<typeof createCipher> | undefined;

/** Decrypts the payload of a frame. */
export const decrypt = (bytes: Uint8Array): Uint8Array =>
  (cipher ??= createCipher(BEACON_CIPHER_KEY)).decipher(bytes);
