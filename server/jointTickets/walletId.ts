import { randomBytes, randomInt } from 'node:crypto';

/** Nineteen random characters. It must not be guessable, since it gives access to the wallet. */
export const newWalletId = () => `TV${randomBytes(8).toString('hex').toUpperCase()}${randomInt(10)}`;
