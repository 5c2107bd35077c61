import { useEffect } from 'react';
import { useAuth0Id } from '@/account/keychain';
import { useProfile } from '@/profile/useProfile';
import { getConsents } from '@/store/consents';
import { deviceSelectors } from '@/store/device';
import { deviceClass, version } from '@/store/deviceInfo';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { identifyUser, logOutUser } from '@/telemetry/bugReporter';
import { createLogger } from '@/utils/logger';
import { useUserAttributes } from './useUserAttributes';

const logger = createLogger('InstabugContextEffect');
const yesOrNo = (value: boolean) => (value ? 'YES' : 'NO');

/** Adds data about the user and the app to bug reports. */
export const InstabugContextEffect = () => {
  const auth0Id = useAuth0Id();
  const deviceId = useAppSelector(deviceSelectors.getDeviceId);
  const consents = useAppSelector(getConsents).data;
  const hasNotifications = useAppSelector(preferencesSelectors.hasNotificationPermission);
  const hasLocation = useAppSelector(preferencesSelectors.hasLocationPermission);
  const profile = useProfile().data?.profile;
  const { email = '', customerId, person } = profile ?? {};
  const givenName = person?.givenName ?? '';
  const familyName = person?.familyName ?? '';
  const isKnown = Boolean(profile);

  useUserAttributes({ 'Platform Version': String(version) });
  useUserAttributes({ 'Has Notification Permission': yesOrNo(hasNotifications) });
  useUserAttributes({ 'Has Location Permission': yesOrNo(hasLocation) });
  useUserAttributes(Object.fromEntries(consents.map(({ name, status }) => [name.nl, status])));
  useUserAttributes({ 'Auth0 ID': auth0Id ?? 'undefined', 'Customer ID': customerId ?? 'NONE' });
  useUserAttributes(deviceId ? { 'Correlation ID': deviceId, 'Device class': deviceClass } : {});
  useUserAttributes(
    isKnown ? { 'Profile Email': email, 'Given Name': givenName, 'Family Name': familyName } : {},
  );

  useEffect(() => {
    if (isKnown) return identifyUser(email, givenName);
    logger.debug('Resetting the user attributes');
    logOutUser();
  }, [isKnown, email, givenName]);

  return null;
};
