export type * from './types';
export { createAccounts } from './accounts';
export { createTokens, type TokenAnswer, type Tokens } from './tokens';
