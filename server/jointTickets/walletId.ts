import { randomBytes, randomInt } from 'node:crypto';

/** Nineteen characters. Whoever knows them holds the wallet, so nobody can guess them. */
export const newWalletId = () => `TV${randomBytes(8).toString('hex').toUpperCase()}${randomInt(10)}`;
