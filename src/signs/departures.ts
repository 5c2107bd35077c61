import type { PassageTimes, RealtimeStatus, RidePassage, StopPassage } from '@/backend/graphqlOperations';
import { format } from '@/utils/dateUtils';
import { t } from '@/utils/translate';

/** A ride at a stop, as in the answers for a stop and for a ride. */
export type Passage = Pick<RidePassage, 'planned' | 'realtime' | 'realtimeStatuses' | 'serverTime'> &
  Partial<Pick<StopPassage, 'isLastStop'>> & { __typename?: string };

type Time = string | null | undefined;

/** Only the server's status counts; the app never derives one from the times. */
const has = (status: RealtimeStatus) => (passage: Pick<Passage, 'realtimeStatuses'>) =>
  passage.realtimeStatuses?.includes(status) ?? false;

export const isRealtime = has('REALTIME');
export const isEarly = has('EARLY');
export const isLate = has('LATE');
export const isCancelled = has('CANCELLED');
export const isNotServed = has('NOT_SERVED');
export const isDeparted = has('DEPARTED');
export const isAtStop = has('ATSTOP');
export const isArrivingAtStop = has('ARRIVING_AT_STOP');
export const isArrivingNow = has('NOW');
export const hasNoLiveTracking = has('NO_LIVE_TRACKING');

/** Boarding isn't possible here. */
export const isSkipped = (passage: Passage) => isCancelled(passage) || isNotServed(passage);

export const isStopPassage = <Record extends { __typename?: string }>(
  record: Record,
): record is Record & StopPassage => record.__typename === 'StopPassage';

const exactMinutesBetween = (from: Time, to: Time) =>
  (Date.parse(to ?? '') - Date.parse(from ?? '')) / 60_000 || 0;

/** Rounded, halves up; 0 if a time is missing. */
export const minutesBetween = (from: Time, to: Time) => Math.round(exactMinutesBetween(from, to)) || 0;

/** With fractions, and never negative. */
export const absoluteNumberOfMinutesBetween = (a: Time, b: Time) => Math.abs(exactMinutesBetween(a, b));

const otherTime = { arrival: 'departure', departure: 'arrival' } as const;

/**
 * The first known time of this kind, else of the other one: a ride's first stop has no arrival, its last no
 * departure.
 */
export const timeOf = (
  kind: 'arrival' | 'departure',
  ...times: (PassageTimes | null | undefined)[]
): string | undefined => {
  const known = (key: keyof typeof otherTime) => times.find(each => each?.[key])?.[key] ?? undefined;
  return known(kind) ?? known(otherTime[kind]);
};

export interface WaitingTime {
  /** Undefined below an hour. */
  hours?: number;
  mins: number;
}

export const splitMinutes = (minutes: number): WaitingTime =>
  minutes < 60 ? { mins: Math.max(0, minutes) } : { hours: Math.floor(minutes / 60), mins: minutes % 60 };

/** The waiting time by the server's clock. It only changes with a new answer. */
export const getRealtime = (passage: Passage) => {
  const kind = isStopPassage(passage) && passage.isLastStop ? 'arrival' : 'departure';
  return splitMinutes(minutesBetween(passage.serverTime, timeOf(kind, passage.realtime, passage.planned)));
};

const clockTimes = new Map<string, string>();

/** Cached, since formatting in a time zone is slow and each refresh formats the whole list. */
export const clockTime = (time: Time) => {
  if (!time || Number.isNaN(Date.parse(time))) return '';
  const known = clockTimes.get(time);
  if (known) return known;
  if (clockTimes.size > 2000) clockTimes.clear();
  const text = format(time, 'HH:mm');
  clockTimes.set(time, text);
  return text;
};

/** The time in the timetable, regardless of delays. */
export const getTheoreticalDisplayTime = ({ isLastStop, planned }: Passage) =>
  clockTime(timeOf(isLastStop ? 'arrival' : 'departure', planned));

/**
 * The waiting time, such as "in 5 min". With `withStatus` it is the status instead if the vehicle is arriving, at the
 * stop or gone.
 */
export const getRealtimeText = (passage: Passage, withStatus = true) => {
  if (withStatus) {
    if (isDeparted(passage)) return t('departure_departed_at_stop');
    if (isAtStop(passage)) return t('departure_at_stop');
    if (isArrivingAtStop(passage)) return t('departure_arriving_at_stop');
  }
  const { hours, mins } = getRealtime(passage);
  if (hours && mins) return t('departure_in_x_hours_y_minutes', { hours, mins });
  if (hours) return t('departure_in_x_hours', { hours });
  return mins ? t('departure_in_x_minutes', { mins }) : t('departure_in_less_than_one_minute');
};

/** The planned and the expected time, both of the departure or both of the arrival. */
export const plannedAndExpected = ({ planned, realtime }: Passage) => {
  const kind = planned?.departure ? 'departure' : 'arrival';
  return [planned?.[kind], realtime?.[kind] ?? planned?.[kind]] as const;
};

/** The deviation from the timetable in minutes, never negative. */
export const getDeviation = (passage: Passage) => Math.abs(minutesBetween(...plannedAndExpected(passage)));
