import type { LogoutReason } from '../authErrors';
import { dependencies } from '../dependencies';

/** The request that finds out that the login has ended does not wait for the sign-out. */
export const startLogout = (reason: LogoutReason, error: unknown) => {
  dependencies()
    .logout(reason, error)
    .catch(() => undefined); // logged where it failed
};
