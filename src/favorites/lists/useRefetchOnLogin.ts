import { useEffect, useEffectEvent } from 'react';
import { useLoggedIn } from '@/account/keychain';

/** What the phone remembers shows at once, but may be old: asks anew when a list opens and after a login. */
export const useRefetchOnLogin = (refresh: () => unknown) => {
  const isLoggedIn = useLoggedIn();
  const renew = useEffectEvent(() => void refresh());
  useEffect(() => {
    if (isLoggedIn) renew();
  }, [isLoggedIn]);
};
