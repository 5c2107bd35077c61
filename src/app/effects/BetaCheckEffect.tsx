import { useEffect } from 'react';
import { useAuth0Id } from '@/account/keychain';
import { useUpdateProfileMutation } from '@/backend/graphqlOperations';
import { BUILD } from '@/config/buildConfig';
import { useProfile } from '@/profile/useProfile';
import { createLogger } from '@/utils/logger';

const logger = createLogger('BetaCheckEffect');

/** Whether the user of this build is a beta tester. */
const due: Partial<Record<typeof BUILD, boolean>> = { prod: false, beta: true };

export const BetaCheckEffect = () => {
  const isSignedIn = Boolean(useAuth0Id());
  const profile = useProfile().data?.profile;
  const isBeta = profile && Boolean(profile.isBeta);
  const [updateProfile] = useUpdateProfileMutation();

  useEffect(() => {
    const dueValue = due[BUILD];
    if (!isSignedIn || isBeta === undefined || dueValue === undefined || isBeta === dueValue) return;
    logger.info(`Setting isBeta ${dueValue}`);
    updateProfile({ variables: { input: { isBeta: dueValue } } }).catch(() => undefined);
  }, [isSignedIn, isBeta, updateProfile]);

  return null;
};
