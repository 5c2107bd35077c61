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
  // Before the first fix the last known place is the point where equator and meridian meet.
  const isKnown = latitude !== 0 || longitude !== 0;
  await logEvent('OPEN_FROM_BACKGROUND', isKnown ? { lat: latitude, long: longitude } : {});
};

/** Each starts without waiting for the one before. */
const refreshments: [name: string, refresh: () => Promise<unknown>][] = [
  ['remote config', refreshConfig],
  ['contentful emergency message', () => dispatch(moreActions.refreshContentfulMessage())],
  ['position', logPosition],
  ['permissions', updatePermissions],
  ['location services enabled status', updateLocationServicesEnabled],
];

/** Brings up to date what may have changed while the traveller was elsewhere. */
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
