import { useLoggedIn } from '@/account/keychain';
import { useLogin } from '@/account/useLogin';
import { announceForAccessibility } from '@/device/screenReader';
import { showSnackbarMessage } from '@/notifications/showSnackbarMessage';
import { useIsMarkedFavorite } from '../favoriteIds';

interface Change {
  run: () => Promise<unknown>;
  /** What a screen reader says at its start and at its end. */
  start: string;
  success: string;
  fail: string;
}

const announce = async ({ run, start, success, fail }: Change, isLoggedIn: boolean) => {
  announceForAccessibility(start);
  try {
    await run();
    announceForAccessibility(success);
  } catch {
    announceForAccessibility(fail);
    // Who sees the screen sees a success there, but a failure leaves everything as it was. Who turned back at the
    // login expects nothing else.
    if (isLoggedIn) showSnackbarMessage(fail);
  }
};

/** Whether something is a favorite, and the way to change that. */
export const useFavoriteToggle = (kind: 'stops' | 'lineGroups', favoriteId?: string | null) => {
  const isFavorite = useIsMarkedFavorite(kind, favoriteId);
  const isLoggedIn = useLoggedIn();
  const { login } = useLogin();

  /** Who signs in for it wants a favorite: it is added then, even if the account has it already. */
  const toggle = async ({ add, remove }: { add: Change; remove: Change }) => {
    const isIn = isLoggedIn || (await login());
    await announce(isFavorite ? remove : add, isIn);
  };

  return { isFavorite, toggle };
};
