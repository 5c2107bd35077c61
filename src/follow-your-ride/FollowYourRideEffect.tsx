import { useContext, useEffect, useEffectEvent } from 'react';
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
import { getCurrentLocation } from '@/store/location';
import { mayLocateAlways } from '@/store/locationReady';
import { preferencesSelectors } from '@/store/preferences';
import type { RootState } from '@/store/state';
import { dispatch, getState } from '@/store/storeRef';
import { logEvent } from '@/telemetry/analytics';
import { createLogger } from '@/utils/logger';
import { decide, type Answer } from './alarm/decide';
import { dropGeofence, setGeofence } from './alarm/geofence';
import { arrivalOf, endOf, noticeOf } from './alarm/notices';
import { useCompanyAnswers } from './alarm/useCompanyAnswers';
import { useLostAlarm } from './alarm/useLostAlarm';
import { usePictureInPicture } from './alarm/usePictureInPicture';

const logger = createLogger('FollowYourRideEffect');

/** Whether the traveller allows what the alarm needs in the pocket. */
const isAllowed = (state: RootState) =>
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
  const canRing = useAppSelector(isAllowed);
  const isSmall = usePictureInPicture();
  const isInFront = useAppState() === 'active' && !isSmall;
  const { beacons, isEnabled } = useContext(BluetoothContext);
  const { presentNotification, removeNotification } = useNotificationManager();
  useScanning('STOP_NOTIFICATION', isEnabled && Boolean(alarm && !alarm.forceGeolocation));

  /** Does what follows from all that is known now. */
  const update = (answer?: Answer) => {
    // Read from the store, since the alarm may have rung or ended after the last render.
    const current = getActiveStopNotification(getState());
    if (!current) return;
    const decision = decide(current, { beacons: isEnabled ? beacons : [], isInFront, canRing, answer });
    if (decision === 'watch') return setGeofence(current);
    dropGeofence();
    if (decision === 'rest') return;
    logger.debug(`The stop alarm is over: ${decision}`, answer);
    if (decision === 'ring') {
      // Marked before it is shown, so that it can't be shown twice.
      dispatch(setActiveStopNotification({ ...current, hasShownNotification: true }));
      presentNotification(noticeOf(current, arrivalOf));
      void logArrival(current);
      return;
    }
    dispatch(clearActiveStopNotification());
    if (decision === 'end') presentNotification(noticeOf(current, endOf));
  };
  const onChange = useEffectEvent(() => update());
  useEffect(() => onChange(), [alarm, beacons, isEnabled, isInFront, canRing]);
  useCompanyAnswers(isInFront, update);
  useLostAlarm();

  const setAt = alarm?.timestamp;
  useEffect(() => {
    if (!setAt && isIOS()) removeNotification(STOP_NOTIFICATION_START_ID);
    // The area belongs to this alarm only.
    return dropGeofence;
  }, [setAt, removeNotification]);
  return null;
};
