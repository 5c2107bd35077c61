import { useEffect, useEffectEvent } from 'react';
import { useLoggedIn } from '@/account/keychain';

/** Refetches when the list opens and after a login, since the cached data may be old. */
export const useRefetchOnLogin = (refresh: () => unknown) => {
  const isLoggedIn = useLoggedIn();
  const renew = useEffectEvent(() => void refresh());
  useEffect(() => {
    if (isLoggedIn) renew();
  }, [isLoggedIn]);
};
