import type { Account } from '../accounts';
import type { Context } from './context';
import { refuse } from './errors';

/** The current account. Throws without a valid token. */
export const requireAccount = ({ account }: Context): Account => {
  if (!account) throw refuse('Log in first.', { code: 'UNAUTHENTICATED', status: 401 });
  return account;
};

/** The current account, if there is a login. Throws if the token has expired. */
export const optionalAccount = (context: Context): Account | undefined =>
  context.hasToken ? requireAccount(context) : undefined;
