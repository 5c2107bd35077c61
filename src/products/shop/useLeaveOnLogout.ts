import { useEffect, useEffectEvent, useRef } from 'react';
import { useLoggedIn } from '@/account/keychain';

/** Everybody may look around; who logs out while looking around is led away. */
export const useLeaveOnLogout = (goBack: () => void) => {
  const isLoggedIn = useLoggedIn();
  const wasLoggedIn = useRef(isLoggedIn);
  const leave = useEffectEvent(goBack);
  useEffect(() => {
    if (wasLoggedIn.current && !isLoggedIn) leave();
    wasLoggedIn.current = isLoggedIn;
  }, [isLoggedIn]);
};
