import type { RidePassage, RidesTimetableQuery } from '@/backend/graphqlOperations';
import {
  getConfig,
  getVehicleLocationBeforeDepartureInSeconds,
  getVehicleLocationMaxAgeInSeconds,
} from '@/config/remoteConfig';
import { isSkipped } from '@/signs/departures';
import { getHighlightedIndex } from './nextStop';
import type { VehicleLocationData } from './VehicleEventSource';

export type InvalidVehicleReason = 'ride-not-started' | 'no-realtime' | 'old-timestamp';

const isServed = (passage: RidePassage) => !isSkipped(passage);

const servedOf = (ride?: RidesTimetableQuery) => ride?.ridesTimetableV2?.passages?.filter(isServed);

const momentOf = (time?: number | string | null) =>
  typeof time === 'number' ? time : Date.parse(time ?? '');

/** Why a vehicle's report can't be used for a ride; undefined if it can. An unreadable time is never accepted. */
export const getInvalidVehicleReason = (
  rideId: string,
  ride?: RidesTimetableQuery,
  vehicleData?: VehicleLocationData,
): InvalidVehicleReason | undefined => {
  if (vehicleData && vehicleData.tripId !== rideId) return 'ride-not-started';
  const served = servedOf(ride);
  if (served && !served.some(({ realtime }) => realtime)) return 'no-realtime';
  if (!vehicleData) return undefined;

  const config = getConfig();
  const secondsUntil = (time?: number | string | null) => (momentOf(time) - Date.now()) / 1000;
  const { realtime, planned } = served?.[0] ?? {};
  const departsIn = secondsUntil(realtime?.departure ?? planned?.departure);
  if (departsIn > getVehicleLocationBeforeDepartureInSeconds(config)) return 'ride-not-started';
  const age = -secondsUntil(vehicleData.timestamp);
  return age > getVehicleLocationMaxAgeInSeconds(config) ? 'old-timestamp' : undefined;
};

/** If the ride calls at a stop twice, the call nearest to the server's last position counts. */
const callAt = (passages: RidePassage[], stopId: string | undefined, expected: number) =>
  passages
    .map((_, index) => index)
    .filter(index => stopId && passages[index]?.stop?.id === stopId)
    .reduce(
      (nearest, index) =>
        nearest < 0 || Math.abs(index - expected) < Math.abs(nearest - expected) ? index : nearest,
      -1,
    );

const passed = { realtime: undefined, realtimeStatuses: [], isHighlighted: false };

/**
 * Between two answers of the server, the vehicle and its beacon have newer information. Returns a new timetable with
 * the next stop highlighted and earlier ones marked as departed.
 */
export const updateRideWithVehicleData = (
  ride: RidesTimetableQuery,
  vehicleData?: Pick<VehicleLocationData, 'lastStopId'>,
  beacon?: { visibleStop: number },
): RidesTimetableQuery => {
  const passages = ride.ridesTimetableV2?.passages;
  if (!passages) return ride;
  const first = passages.findIndex(isServed);
  const serverNext = getHighlightedIndex(passages);
  const stopId = beacon ? String(beacon.visibleStop) : vehicleData?.lastStopId;
  const anchor = callAt(passages, stopId, Math.max(0, serverNext));
  const next = anchor < 0 ? -1 : passages.findIndex((passage, index) => index > anchor && isServed(passage));
  const target = next < 0 ? serverNext : next;
  if (target === first) return ride;

  const update = (passage: RidePassage, index: number): RidePassage => {
    if (!isServed(passage)) return passage;
    if (index < target) return { ...passage, ...passed };
    const isHighlighted = index === target;
    return passage.isHighlighted === isHighlighted ? passage : { ...passage, isHighlighted };
  };
  return { ridesTimetableV2: { ...ride.ridesTimetableV2!, passages: passages.map(update) } };
};

export const isFirstDepartureInFuture = (ride?: RidesTimetableQuery) =>
  momentOf(servedOf(ride)?.[0]?.planned?.departure) > Date.now();
