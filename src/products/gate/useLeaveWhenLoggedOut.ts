import { useEffect, useEffectEvent } from 'react';
import { useLoggedIn } from '@/account/keychain';

/** These screens change the account: without one there is nothing to do on them. */
export const useLeaveWhenLoggedOut = (goBack: () => void) => {
  const isLoggedIn = useLoggedIn();
  const leave = useEffectEvent(() => goBack());
  useEffect(() => {
    if (!isLoggedIn) leave();
  }, [isLoggedIn]);
};
