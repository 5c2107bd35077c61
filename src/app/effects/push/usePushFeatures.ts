import { useEffect } from 'react';
import { isAnalyticsConsentGiven, isNotificationConsentGiven } from '@/store/consents';
import { isFeatureEnabledLegacy } from '@/store/featureToggles';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import {
  disableFeatures,
  enableFeatures,
  setUserNotificationsEnabled,
  type PushFeature,
} from '@/device/pushService';
import { createLogger } from '@/utils/logger';

const logger = createLogger('airship');

const change = (work: Promise<unknown>, done: string) =>
  work.then(
    () => logger.debug(done),
    error => logger.info('The push service refused', error),
  );

const allow = (features: PushFeature[]) => change(enableFeatures(features), `Enabled ${features}`);
const forbid = (features: PushFeature[]) => change(disableFeatures(features), `Disabled ${features}`);
const notify = (isOn: boolean) => change(setUserNotificationsEnabled(isOn), `Notifications: ${isOn}`);

/** Enables the features of the push service that the consents allow. */
export const usePushFeatures = () => {
  const isOn = useAppSelector(isFeatureEnabledLegacy('airship'));
  const mayWrite = useAppSelector(isNotificationConsentGiven) && isOn;
  const mayMeasure = useAppSelector(isAnalyticsConsentGiven) && isOn;
  const hasPermission = useAppSelector(preferencesSelectors.hasNotificationPermission);

  useEffect(() => {
    void notify(mayWrite && hasPermission);
    if (!mayWrite) void forbid(['push', 'message_center']);
    else void allow(hasPermission ? ['push', 'message_center'] : ['message_center']);
  }, [mayWrite, hasPermission]);

  useEffect(() => {
    void (mayMeasure ? allow(['analytics']) : forbid(['analytics']));
  }, [mayMeasure]);
};
