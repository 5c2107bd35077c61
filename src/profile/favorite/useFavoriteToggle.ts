import { isLoggedIn } from '@/account/keychain';
import { useLogin } from '@/account/useLogin';
import { announceForAccessibility } from '@/device/screenReader';
import { showSnackbarMessage } from '@/notifications/showSnackbarMessage';
import { useIsMarkedFavorite } from '../favoriteIds';

interface Change {
  run: () => Promise<unknown>;
  /** Announced by the screen reader when the change starts and ends. */
  start: string;
  success: string;
  fail: string;
}

const announce = async ({ run, start, success, fail }: Change) => {
  announceForAccessibility(start);
  try {
    await run();
    announceForAccessibility(success);
  } catch {
    announceForAccessibility(fail);
    // A success is visible on the screen; a failure isn't, so it gets a message. Not after a cancelled login, which
    // explains itself, nor after a sign-out, which ends the change.
    if (isLoggedIn()) showSnackbarMessage(fail);
  }
};

/** Whether something is a favorite, and a function that changes it. */
export const useFavoriteToggle = (kind: 'stops' | 'lineGroups', favoriteId?: string | null) => {
  const isFavorite = useIsMarkedFavorite(kind, favoriteId);
  const { login } = useLogin();

  /** When the press leads to a login, the favorite is always added, even if the account has it already. */
  const toggle = async ({ add, remove }: { add: Change; remove: Change }) => {
    if (!isLoggedIn()) await login();
    await announce(isFavorite ? remove : add);
  };

  return { isFavorite, toggle };
};
