import type { LogoutReason } from '../authErrors';
import { dependencies } from '../dependencies';

/** Doesn't wait for the sign-out, which itself sends requests. */
export const startLogout = (reason: LogoutReason, error: unknown) => {
  dependencies()
    .logout(reason, error)
    .catch(() => undefined); // logged where it failed
};
