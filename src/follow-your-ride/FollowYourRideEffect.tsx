import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { BluetoothContext } from '@/beacons/BluetoothContext';
import { useScanning } from '@/beacons/useScanning';
import { useAppState } from '@/device/useAppState';
import { STOP_NOTIFICATION_START_ID } from '@/notifications/ids';
import {
  clearActiveStopNotification,
  getActiveStopNotification,
  setActiveStopNotification,
  type ActiveStopNotification,
} from '@/notifications/stopAlarm';
import { useNotificationManager } from '@/notifications/useNotificationManager';
import { isLocationConsentGiven } from '@/store/consents';
import { isIOS } from '@/store/deviceInfo';
import { useAppSelector } from '@/store/hooks';
import { addLocationListener, getCurrentLocation, type UserLocation } from '@/store/location';
import { mayLocateAlways } from '@/store/locationReady';
import { preferencesSelectors } from '@/store/preferences';
import type { RootState } from '@/store/state';
import { dispatch, getState } from '@/store/storeRef';
import { logEvent } from '@/telemetry/analytics';
import { createLogger } from '@/utils/logger';
import { activeStopNotificationValidCheck } from './alarm/activeStopNotificationValidCheck';
import { arrivalOf, dropGeofence, endOf, needsPlace, rideOf, setGeofence } from './alarm/geofence';
import { progressOf } from './alarm/progress';
import { usePictureInPicture } from './alarm/usePictureInPicture';

const logger = createLogger('FollowYourRideEffect');

/** In milliseconds, between two questions to the network on the way. */
const CHECK_PERIOD = 2 * 60_000;

/** Read from the store each time, since an earlier effect may have changed it. */
const readAlarm = () => getActiveStopNotification(getState());
const readWaitingAlarm = () => {
  const alarm = readAlarm();
  return alarm?.hasShownNotification ? undefined : alarm;
};

/** Whether the alarm can ring in the pocket. */
const canRing = (state: RootState) =>
  mayLocateAlways(state) && preferencesSelectors.hasNotificationPermission(state);

const logArrival = async (alarm: ActiveStopNotification) => {
  const mayKnowPlace = isLocationConsentGiven(getState());
  const userLocation = mayKnowPlace ? await getCurrentLocation().catch(() => undefined) : undefined;
  const { stop, previousStop, vehicleNumber, tripId } = alarm;
  await logEvent('FOLLOW_YOUR_RIDE_NOTIF_BEACON', {
    stop: stop.id,
    previousStop: previousStop.id,
    vehicleNumber,
    tripId,
    userLocation,
  });
};

/** Triggers the stop alarm: by the vehicle's beacon or, if that isn't received, by the phone's position. */
export const FollowYourRideEffect = () => {
  const alarm = useAppSelector(getActiveStopNotification);
  // Must come first, since the effects below may end the ride that it shows.
  const isSmall = usePictureInPicture();
  const isActive = useAppState() === 'active' && !isSmall;
  const { beacons, isEnabled, isScanning } = useContext(BluetoothContext);
  const { presentNotification, removeNotification } = useNotificationManager();
  useScanning('STOP_NOTIFICATION', isEnabled && Boolean(alarm && !alarm.forceGeolocation));

  const tell = (about: ActiveStopNotification, text: { title: string; message: string }) =>
    presentNotification({ ...text, userInfo: { type: 'stopNotification', ...rideOf(about) } });

  const ring = (due: ActiveStopNotification) => {
    if (due.hasShownNotification) return;
    dropGeofence();
    // Marked before it is shown, so that it can't be shown twice.
    dispatch(setActiveStopNotification({ ...due, hasShownNotification: true }));
    logger.debug('Show notification');
    tell(due, arrivalOf(due));
    void logArrival(due);
  };

  /** Whoever sleeps until the alarm must know that it won't ring. */
  const tellEnd = useEffectEvent((ended: ActiveStopNotification) => tell(ended, endOf(ended)));
  const end = useEffectEvent((current: ActiveStopNotification) => {
    dispatch(clearActiveStopNotification());
    tellEnd(current);
  });
  const check = useEffectEvent(async (current: ActiveStopNotification, here?: UserLocation) => {
    if (await activeStopNotificationValidCheck(current, here)) tellEnd(current);
  });

  // The order of these effects matters: each uses the changes of those before.
  const setAt = useRef<number>(undefined);
  useEffect(() => {
    if (setAt.current && alarm && alarm.timestamp !== setAt.current) dropGeofence();
    setAt.current = alarm?.timestamp;
  }, [alarm]);

  useEffect(() => {
    const current = readAlarm();
    if (!isActive || !current) return;
    if (!needsPlace(current)) dropGeofence();
    void check(current);
  }, [isActive]);

  // The alarm is only set with these permissions, but they can be withdrawn.
  const isAllowed = useAppSelector(canRing);
  useEffect(() => {
    const current = readWaitingAlarm();
    if (!isAllowed && current) end(current);
  }, [isAllowed]);

  // The vehicle may pass the stop, or never get there, without being heard or coming near it. Asked with a new position,
  // since in the background Android stops all timers, but not the watch of the position.
  const checkedAt = useRef(0);
  const checkOnTheWay = useEffectEvent((here: UserLocation) => {
    const current = readWaitingAlarm();
    if (!current || Math.abs(Date.now() - checkedAt.current) < CHECK_PERIOD) return;
    checkedAt.current = Date.now();
    void check(current, here);
  });
  useEffect(() => addLocationListener(here => checkOnTheWay(here)), []);

  const watch = useEffectEvent(() => {
    const current = readWaitingAlarm();
    if (!current) return;
    const isWaitingForScan = isActive && isEnabled && !isScanning;
    if (isWaitingForScan && !needsPlace(current)) return;
    const vehicle = beacons.find(({ vehicleNumber }) => vehicleNumber === current.vehicleNumber);
    const isHeard = vehicle && isEnabled && !current.forceGeolocation;
    const progress = isHeard ? progressOf(current, vehicle) : 'unknown';
    // iOS doesn't allow a long Bluetooth scan in the background.
    const isBeaconEnough = progress === 'ahead' && isActive && !needsPlace(current);
    if (progress === 'due') ring(current);
    else if (progress === 'past') end(current);
    else if (isBeaconEnough) dropGeofence();
    else setGeofence(current);
  });
  useEffect(() => watch(), [alarm, isActive, beacons, isScanning, isEnabled]);

  useEffect(() => {
    const current = readAlarm();
    if (!current) {
      dropGeofence();
      if (isIOS()) removeNotification(STOP_NOTIFICATION_START_ID);
    } else if (current.hasShownNotification) {
      dropGeofence();
      if (isActive) dispatch(clearActiveStopNotification());
    }
  }, [alarm, isActive, removeNotification]);
  return null;
};
