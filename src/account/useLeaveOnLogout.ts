import { useEffect, useEffectEvent, useRef } from 'react';
import { useLoggedIn } from './keychain';

/** Leads away who logs out, and who comes without an account unless the screen is open to everybody. */
export const useLeaveOnLogout = (goBack: () => void, { isOpenToAll = false } = {}) => {
  const isLoggedIn = useLoggedIn();
  const mustLeave = useRef(!isOpenToAll);
  const leave = useEffectEvent(() => goBack());
  useEffect(() => {
    if (!isLoggedIn && mustLeave.current) leave();
    mustLeave.current = isLoggedIn || !isOpenToAll;
  }, [isLoggedIn, isOpenToAll]);
};
