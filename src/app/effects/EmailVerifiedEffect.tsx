import { useEffect } from 'react';
import { identityActions } from '@/account/identity';
import { useProfile } from '@/favorites/useProfile';
import { useAppDispatch } from '@/store/hooks';

/** Reminds a traveller whose e-mail address is not verified yet, as soon as some screen has loaded the profile. */
export const EmailVerifiedEffect = () => {
  const dispatch = useAppDispatch();
  const { data, error } = useProfile({ fetchPolicy: 'cache-only' });
  const isVerified = error ? undefined : data?.profile && Boolean(data.profile.emailVerified);
  useEffect(() => {
    if (isVerified !== undefined && isVerified !== null) {
      dispatch(identityActions.setShowVerificationBanner(!isVerified));
    }
  }, [isVerified, dispatch]);
  return null;
};
