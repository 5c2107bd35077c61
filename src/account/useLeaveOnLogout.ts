import { useEffect, useEffectEvent, useRef } from 'react';
import { useLoggedIn } from './keychain';

/** Closes the screen at a sign-out, and at once if nobody is signed in, unless it is `isOpenToAll`. */
export const useLeaveOnLogout = (goBack: () => void, { isOpenToAll = false } = {}) => {
  const isLoggedIn = useLoggedIn();
  const mustLeave = useRef(!isOpenToAll);
  const leave = useEffectEvent(() => goBack());
  useEffect(() => {
    if (!isLoggedIn && mustLeave.current) leave();
    mustLeave.current = isLoggedIn || !isOpenToAll;
  }, [isLoggedIn, isOpenToAll]);
};
