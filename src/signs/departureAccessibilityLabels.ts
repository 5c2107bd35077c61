import type { RidePassage, StopPassage } from '@/backend/graphqlOperations';
import { preferencesSelectors } from '@/store/preferences';
import { getState } from '@/store/storeRef';
import { getPropertyForLanguage, t } from '@/utils/translate';
import { getAccessibleCrowdedness } from './crowdednessUtil';
import { translateVehicleType } from './vehicleTypeTranslation';
import {
  clockTime,
  isArrivingAtStop,
  isAtStop,
  isCancelled,
  isDeparted,
  isEarly,
  isLate,
  isNotServed,
  isRealtime,
  minutesBetween,
  plannedAndExpected,
  splitMinutes,
  timeOf,
  type Passage,
} from './departures';

/** "14 hour 05", since screen readers read a colon as a pause. */
const timeToText = (time?: string) => clockTime(time).replace(':', ` ${t('hour')} `);

const spokenWait = ({ serverTime, realtime }: Passage) => {
  const expected = timeOf('departure', realtime);
  const { hours, mins: minutes } = splitMinutes(expected ? minutesBetween(serverTime, expected) : 0);
  if (!hours) {
    return minutes === 1
      ? t('acc_formatted_stop_departure_in_single_minute')
      : t('acc_formatted_stop_departure_in_x_minutes', { minutes });
  }
  return minutes === 1
    ? t('acc_formatted_stop_departure_in_x_hours_single_minute', { hours })
    : t('acc_formatted_stop_departure_in_x_hours_y_minutes', { hours, minutes });
};

const spokenDeparture = (passage: Passage) =>
  `${t('acc_formatted_stop_departure_in')} ${spokenWait(passage)}`;

const spokenPlan = ({ planned }: Passage) =>
  t('acc_formatted_stop_departure_realtime', {
    theoreticalTime: timeToText(timeOf('departure', planned)),
  });

const spokenDeviation = (passage: Passage) => {
  const [planned, expected] = plannedAndExpected(passage);
  const minutes = Math.abs(minutesBetween(expected, planned));
  if (isEarly(passage)) {
    return minutes === 1
      ? t('acc_formatted_stop_departure_early_single_minute')
      : t('acc_formatted_stop_departure_early', { earlyMinutes: minutes });
  }
  if (!isLate(passage)) return undefined;
  return minutes === 1
    ? t('acc_formatted_stop_departure_late_single_minute')
    : t('acc_formatted_stop_departure_late', { lateMinutes: minutes });
};

const introduction = ({ line, vehicleNumber }: StopPassage) => {
  const values = {
    vehicleType: translateVehicleType(line?.travelType),
    lineNumber: line?.numberPublic ?? '',
    description: line?.description ?? '',
    destination: line?.destination ?? '',
  };
  return preferencesSelectors.areVehicleNumbersVisible(getState())
    ? t('acc_formatted_stop_departure_intro_with_vehicle_number', {
        ...values,
        vehicleNumber: vehicleNumber || t('unknown'),
      })
    : t('acc_formatted_stop_departure_intro', values);
};

/** The label of a row on the departure board. */
export const getStopAccessibilityLabel = (passage: StopPassage) => {
  const intro = introduction(passage);
  const crowdedness = getAccessibleCrowdedness(passage.occupancy);
  const say = (...pieces: string[]) => [intro, spokenPlan(passage), ...pieces].join(' ');

  if (isCancelled(passage)) return say(t('acc_formatted_stop_departure_cancelled'));
  if (isNotServed(passage)) return say(t('acc_formatted_stop_departure_not_served'));
  if (isAtStop(passage)) return say(t('acc_formatted_stop_departure_at_stop'), crowdedness);
  if (isDeparted(passage)) return say(t('acc_formatted_stop_departure_is_departed'), crowdedness);
  if (!isRealtime(passage)) {
    const untracked = t('acc_formatted_stop_departure_no_tracking', {
      theoreticalTime: timeToText(timeOf('departure', passage.planned)),
      vehicleType: passage.line?.travelType ? translateVehicleType(passage.line.travelType) : 'bus',
      crowdedness,
    });
    return `${intro} ${untracked}`;
  }
  if (isArrivingAtStop(passage)) return say(t('acc_formatted_stop_departure_is_arriving'), crowdedness);
  const deviation = spokenDeviation(passage);
  return say(...(deviation ? [deviation] : []), spokenDeparture(passage), crowdedness);
};

/** The label of one of several departures, as on a stop card. */
export const getShortStopAccessibilityLabel = (passage: StopPassage) => {
  const travelType = passage.line?.travelType;
  const vehicle = travelType ? translateVehicleType(travelType) : t('line');
  const head = `${vehicle} ${passage.line?.numberPublic ?? ''}`;
  const timed = `${head} ${spokenPlan(passage)}`;
  if (isCancelled(passage)) return `${timed} ${t('acc_formatted_stop_departure_cancelled')}`;
  if (isNotServed(passage)) return `${timed} ${t('acc_formatted_stop_departure_not_served')}`;
  return isRealtime(passage) ? `${head} ${spokenDeparture(passage)}` : timed;
};

const rideText = (passage: RidePassage) => {
  const { stop, planned, realtime } = passage;
  const stopName = stop?.name ?? '';
  const time = timeToText(timeOf('departure', planned));
  if (isNotServed(passage) || isCancelled(passage)) return t('acc_ride_deviation', { stopName, time });
  if (!isRealtime(passage) || !realtime) return t('acc_ride_non_realtime', { stopName, time });

  const expected = { stopName, time: timeToText(timeOf('departure', realtime, planned)) };
  if (isDeparted(passage)) return t('acc_ride_realtime_departed', expected);
  if (isAtStop(passage)) return t('acc_ride_realtime_at_stop', expected);
  if (isArrivingAtStop(passage)) return t('acc_ride_realtime_arriving', expected);
  return t('acc_ride_realtime', { ...expected, departureIn: spokenWait(passage) });
};

/** The label of a stop in a ride. */
export const getRideAccessibilityLabel = (passage: RidePassage) => {
  const badge = getPropertyForLanguage(passage.badge?.accessibilityLabel);
  return badge ? `${rideText(passage)} ${badge}` : rideText(passage);
};
