import type { Account } from '../accounts';
import type { Context } from './context';
import { refuse } from './errors';

/** The signed-in traveller, for operations on an account. Without a good token they are refused. */
export const requireAccount = ({ account }: Context): Account => {
  if (!account) throw refuse('Log in first.', { code: 'UNAUTHENTICATED', status: 401 });
  return account;
};

/** The traveller where a login is welcome but not needed; a token that has run out is refused all the same. */
export const optionalAccount = (context: Context): Account | undefined =>
  context.hasToken ? requireAccount(context) : undefined;
