import type { ActiveStopNotification } from '@/notifications/stopAlarm';
import { addGeofences, getGeofences, removeGeofenceById } from '@/notifications/geofencingStore';
import { dispatch, getState } from '@/store/storeRef';
import { placeOf } from '@/signs/places';
import { arrivalOf, rideOf } from './notices';

const GEOFENCE_ID = 102938;

const isSet = () => getGeofences(getState()).some(({ id }) => id === GEOFENCE_ID);

/** If the ride calls at the stop more than once, all calls must be counted by position. */
export const needsPlace = ({ forceGeolocation, callsBefore }: ActiveStopNotification) =>
  forceGeolocation || callsBefore !== undefined;

/** Sets an area around the stop, which triggers the alarm where the beacon can't. */
export const setGeofence = (alarm: ActiveStopNotification) => {
  const { stop, callsBefore } = alarm;
  const area = placeOf(stop);
  if (alarm.hasShownNotification || !area || isSet()) return;
  const geofence = {
    id: GEOFENCE_ID,
    type: 'stopNotification',
    area,
    content: arrivalOf(alarm),
    pushData: rideOf(alarm),
    earlierVisits: callsBefore === undefined ? undefined : { toCome: callsBefore },
  } as const;
  dispatch(addGeofences([geofence]));
};

export const dropGeofence = () => {
  if (isSet()) dispatch(removeGeofenceById(GEOFENCE_ID));
};
