import type { Line, RidePassage } from '@/backend/graphqlOperations';
import { serverNow } from '@/backend/serverClock';
import type { ActiveStopNotification } from '@/notifications/stopAlarm';
import { isSkipped } from '@/signs/departures';
import { getHighlightedIndex } from '../../nextStop';

/** The vehicle in which the traveller is. */
export interface FollowedRide {
  rideId: string;
  vehicleNumber: string;
}

export type Bell = 'on' | 'off' | 'none';

const isCallOf = (
  passage: RidePassage,
  { stop, visitNr }: Pick<ActiveStopNotification, 'stop' | 'visitNr'>,
) => passage.stop?.id === stop.id && passage.visitNr === visitNr;

export const isAlarmAt = (
  passage: RidePassage,
  { rideId, vehicleNumber }: FollowedRide,
  alarm?: ActiveStopNotification,
) => alarm?.tripId === rideId && alarm.vehicleNumber === vehicleNumber && isCallOf(passage, alarm);

/** There is no alarm for the first and the next stop, nor for skipped and past stops. */
export const bellAt = (
  passages: RidePassage[],
  index: number,
  {
    followed,
    alarm,
    nextIndex,
  }: { followed: FollowedRide; alarm?: ActiveStopNotification; nextIndex: number },
): Bell => {
  const passage = passages[index]!;
  if (isSkipped(passage)) return 'none';
  if (isAlarmAt(passage, followed, alarm)) return 'on';
  const isReachedNext = index === nextIndex && passage.realtime;
  return index === 0 || index < nextIndex || isReachedNext ? 'none' : 'off';
};

const callsBefore = (served: RidePassage[], place: number) => {
  const next = getHighlightedIndex(served);
  const earlier = served.slice(0, place).filter(({ stop }) => stop?.id === served[place]?.stop?.id);
  if (!earlier.length) return undefined;
  return next < 0 ? 0 : earlier.filter(call => served.indexOf(call) >= next).length;
};

/** The alarm for one call of a ride; undefined if no served stop comes before it. */
export const alarmAt = (
  passage: RidePassage,
  { passages, followed, line }: { passages: RidePassage[]; followed: FollowedRide; line?: Line | null },
): ActiveStopNotification | undefined => {
  const served = passages.filter(other => !isSkipped(other) && other.stop);
  const place = served.findIndex(
    ({ stop, visitNr }) => stop?.id === passage.stop?.id && visitNr === passage.visitNr,
  );
  const stop = served[place]?.stop;
  const previousStop = served[place - 1]?.stop;
  if (!stop || !previousStop) return undefined;
  return {
    stop,
    previousStop,
    visitNr: passage.visitNr,
    callsBefore: callsBefore(served, place),
    vehicleNumber: followed.vehicleNumber,
    tripId: followed.rideId,
    lineId: line?.id ?? 'unknown',
    pearlcord: served.map(call => ({
      stopId: call.stop!.id,
      name: call.stop!.name ?? '',
      visitNr: call.visitNr,
    })),
    hasShownNotification: false,
    // The beacon only sends the stop's id, so it can't distinguish two calls at the same stop.
    forceGeolocation: served.filter(other => other.stop?.id === previousStop.id).length !== 1,
    timestamp: Date.now(),
    serverTime: serverNow(),
  };
};
