import {
  constants,
  createCipheriv,
  createDecipheriv,
  generateKeyPairSync,
  privateDecrypt,
  publicEncrypt,
  randomBytes,
} from 'node:crypto';

const CIPHER = 'aes-256-gcm';
const padding = constants.RSA_PKCS1_OAEP_PADDING;

/** Encrypts a name with an operator's public key. */
export const encipherFor = (publicKey: string, names: { firstName: string; lastName: string }) => {
  const key = randomBytes(32);
  const encipher = (text: string) => {
    const start = randomBytes(12);
    const cipher = createCipheriv(CIPHER, key, start);
    const body = Buffer.concat([cipher.update(text, 'utf8'), cipher.final()]);
    return Buffer.concat([start, cipher.getAuthTag(), body]).toString('base64');
  };
  return {
    key: publicEncrypt({ key: publicKey, padding }, key).toString('base64'),
    firstName: encipher(names.firstName),
    lastName: encipher(names.lastName),
    pem: publicKey,
  };
};

/** Created on first use, since it would take a fifth of the start-up time. */
export const createKeyChain = () => {
  const pairs = new Map<number, { publicKey: string; privateKey: string }>();
  const pairOf = (networkId: number) => {
    const pair =
      pairs.get(networkId) ??
      generateKeyPairSync('rsa', {
        modulusLength: 2048,
        publicKeyEncoding: { type: 'spki', format: 'pem' },
        privateKeyEncoding: { type: 'pkcs8', format: 'pem' },
      });
    pairs.set(networkId, pair);
    return pair;
  };
  return {
    publicKeyOf: (networkId: number) => pairOf(networkId).publicKey,
    /** Undefined if it was encrypted for another operator. */
    open(networkId: number, enciphered: { key: string; text: string }) {
      try {
        const key = privateDecrypt(
          { key: pairOf(networkId).privateKey, padding },
          Buffer.from(enciphered.key, 'base64'),
        );
        const bytes = Buffer.from(enciphered.text, 'base64');
        const decipher = createDecipheriv(CIPHER, key, bytes.subarray(0, 12));
        decipher.setAuthTag(bytes.subarray(12, 28));
        return Buffer.concat([decipher.update(bytes.subarray(28)), decipher.final()]).toString('utf8');
      } catch {
        return undefined;
      }
    },
  };
};
