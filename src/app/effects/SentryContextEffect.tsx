import { useEffect } from 'react';
import { useAuth0Id } from '@/account/keychain';
import { setUser } from '@/device/crashReporter';
import { useProfile } from '@/profile/useProfile';
import { deviceSelectors } from '@/store/device';
import { useAppSelector } from '@/store/hooks';
import { createLogger } from '@/utils/logger';

const logger = createLogger('SentryContextEffect');

/** Adds the user to crash reports. */
export const SentryContextEffect = () => {
  const auth0Id = useAuth0Id();
  const deviceId = useAppSelector(deviceSelectors.getDeviceId);
  const email = useProfile().data?.profile?.email;
  useEffect(() => {
    logger.debug('Setting Sentry context');
    setUser({ id: deviceId ?? auth0Id, email });
  }, [deviceId, auth0Id, email]);
  return null;
};
