import { useEffect } from 'react';
import { identityActions } from '@/account/identity';
import { useProfile } from '@/profile/useProfile';
import { useAppDispatch } from '@/store/hooks';

/** Asks travellers to verify their e-mail address, as soon as a screen has loaded the profile. */
export const EmailVerifiedEffect = () => {
  const dispatch = useAppDispatch();
  const { data, error } = useProfile({ fetchPolicy: 'cache-only' });
  useEffect(() => {
    if (error || !data?.profile) return;
    dispatch(identityActions.setShowVerificationBanner(!data.profile.emailVerified));
  }, [data, error, dispatch]);
  return null;
};
