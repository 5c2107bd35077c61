import { useEffect } from 'react';
import { refreshConfig } from '@/config/remoteConfig';
import { moreActions } from '@/content/store';
import { useAppState } from '@/device/useAppState';
import { updatePermissions } from '@/store/devicePermissions';
import { getLocationFailsafe, updateLocationServicesEnabled } from '@/store/location';
import { dispatch } from '@/store/storeRef';
import { logEvent } from '@/telemetry/analytics';
import { createLogger } from '@/utils/logger';

const logger = createLogger('AppStateChangeEffect');

const logPosition = async () => {
  const { latitude, longitude } = await getLocationFailsafe();
  // The initial value of the last known position is 0, 0.
  const isKnown = latitude !== 0 || longitude !== 0;
  await logEvent('OPEN_FROM_BACKGROUND', isKnown ? { lat: latitude, long: longitude } : {});
};

/** Started in parallel. */
const refreshments: [name: string, refresh: () => Promise<unknown>][] = [
  ['remote config', refreshConfig],
  ['contentful emergency message', () => dispatch(moreActions.refreshContentfulMessage())],
  ['position', logPosition],
  ['permissions', updatePermissions],
  ['location services enabled status', updateLocationServicesEnabled],
];

/** Refreshes data when the app returns to the foreground. */
export const AppStateChangeEffect = () => {
  const isActive = useAppState() === 'active';
  useEffect(() => {
    if (!isActive) return;
    for (const [name, refresh] of refreshments) {
      logger.info(`refreshing ${name}`);
      refresh().catch(error => logger.warn(`${name} could not be refreshed`, error));
    }
  }, [isActive]);
  return null;
};
