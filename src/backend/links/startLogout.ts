import type { LogoutReason } from '../authErrors';
import { dependencies } from '../dependencies';

let isDue = false;

/**
 * Signs out a moment later, since that ends all running requests: the refused one first gets its own answer or error.
 */
export const startLogout = (reason: LogoutReason, error: unknown) => {
  // Requests are often refused together.
  if (isDue) return;
  isDue = true;
  setTimeout(() => {
    isDue = false;
    dependencies()
      .logout(reason, error)
      .catch(() => undefined); // logged where it failed
  });
};
