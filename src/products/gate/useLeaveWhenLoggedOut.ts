import { useEffect } from 'react';
import { useLoggedIn } from '@/account/keychain';

/** These screens change the account: without one there is nothing to do on them. */
export const useLeaveWhenLoggedOut = (goBack: () => void) => {
  const isLoggedIn = useLoggedIn();
  useEffect(() => {
    if (!isLoggedIn) goBack();
  }, [isLoggedIn, goBack]);
};
