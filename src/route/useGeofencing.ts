import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { serverNow } from '@/backend/serverClock';
import { getConfig } from '@/config/remoteConfig';
import { getStopNotificationGeofenceRadius } from '@/config/remoteConfigGetters';
import { addAppStateListener } from '@/device/appState';
import { watchPosition, type Position } from '@/device/location';
import { presentLocalNotification } from '@/device/notifications';
import { clearActiveStopNotification, getActiveStopNotification } from '@/notifications/stopAlarm';
import { useNotificationManager } from '@/notifications/useNotificationManager';
import { isAndroid } from '@/store/deviceInfo';
import { useAppSelector } from '@/store/hooks';
import { keepLocation } from '@/store/location';
import { preferencesSelectors } from '@/store/preferences';
import type { RootState } from '@/store/state';
import { dispatch, getState } from '@/store/storeRef';
import { distanceBetween } from '@/utils/distanceBetween';
import { createLogger } from '@/utils/logger';
import { t } from '@/utils/translate';
import { mayLocate } from '@/store/locationReady';
import {
  getGeofences,
  removeGeofenceById,
  setEarlierVisits,
  type Geofence,
} from '@/notifications/geofencingStore';
import { followVisits } from './guidance/followVisits';
import { getActiveRoute, resetActiveRoute } from './store';

const logger = createLogger('useGeofence');

/** In milliseconds. Some travellers take an earlier vehicle. */
const EARLY = 15 * 60_000;

/** In milliseconds, even if the phone's clock is wrong. A route can be followed hours ahead, for its reminder. */
const timeToDeparture = () =>
  Date.parse(getActiveRoute(getState())?.route.departureTimestamp ?? '') - serverNow();

/** Whether the traveller has reached an area; `radius` in metres. */
const isReached = ({ id, type, area, earlierVisits }: Geofence, position: Position, radius: number) => {
  const metres = distanceBetween(position, area) * 1000;
  const ahead = type === 'route' ? timeToDeparture() : 0;
  // A traveller who is there before the route begins must leave first.
  const known = earlierVisits ?? (ahead > 0 ? { toCome: 0 } : undefined);
  if (!known) return metres <= radius;
  const visits = followVisits(known, metres, radius, ahead > EARLY);
  if (visits && visits !== earlierVisits) dispatch(setEarlierVisits(id, visits));
  return !visits;
};

/** Trains and metros have no areas, so after the last bus the route may continue. */
const goesOnByRail = () =>
  (getActiveRoute(getState())?.route.steps ?? []).some(({ type }) => type === 'TRAIN' || type === 'METRO');

/**
 * A stop alarm that is triggered by a beacon gets its area when the app leaves the foreground. Android no longer starts
 * a watch then, so it must already be running.
 */
const mayNeedArea = (state: RootState) =>
  isAndroid() && getActiveStopNotification(state)?.hasShownNotification === false;

/**
 * Tells the traveller to get off when they reach an area. Watches the position, also in the background, only while
 * there are areas or there may soon be one, and the traveller allows it.
 */
export const useGeofencing = () => {
  const { presentNotification } = useNotificationManager();
  const [isBooted, setBooted] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const shouldFollow = useAppSelector(
    state => (getGeofences(state).length > 0 || mayNeedArea(state)) && mayLocate(state),
  );

  const areServicesOn = useAppSelector(preferencesSelectors.getIsLocationEnabled);

  const arrive = useEffectEvent((position: Position) => {
    keepLocation(position);
    const areas = getGeofences(getState());
    const isLastOfRoute = areas.filter(({ type }) => type === 'route').length === 1;
    const radius = getStopNotificationGeofenceRadius(getConfig());
    const reached = areas.filter(area => isReached(area, position, radius));
    for (const { id, type, content, pushData } of reached) {
      presentNotification({ ...content, userInfo: { type, ...pushData } });
      dispatch(removeGeofenceById(id));
      if (type === 'stopNotification') dispatch(clearActiveStopNotification());
      else if (isLastOfRoute && !goesOnByRail()) dispatch(resetActiveRoute());
    }
  });

  const isFollowing = isBooted && shouldFollow && !hasFailed;
  useEffect(() => {
    if (!isFollowing) return;
    logger.info('[INIT] Init geofences');
    const inBackground = { title: 'Ravelo', body: t('android_location_tracking_notification') };
    let isWanted = true;
    const watch = watchPosition(position => isWanted && arrive(position), { inBackground });
    watch.catch(error => {
      logger.error('[INIT] Init failed, geofencing will not start.', error);
      if (!isWanted) return;
      setFailed(true);
      // Travellers who rely on the alarm must know that it fails.
      void presentLocalNotification({ message: t('android_location_tracking_error_notification') });
    });
    return () => {
      isWanted = false;
      watch.then(
        stop => stop(),
        () => undefined,
      );
    };
    // A running watch doesn't report that the location services were switched off, but a new one does.
  }, [isFollowing, areServicesOn]);

  // The traveller may have switched on the location services meanwhile.
  useEffect(() => addAppStateListener(state => state === 'active' && setFailed(false)), []);

  return { bootCompleted: useCallback(() => setBooted(true), []) };
};
