import type {
  BeaconInfo,
  QueryBeaconInfoArgs,
  QueryRidesTimetableV2Args,
  QueryVehicleArgs,
  RidePassage,
  RidesTimetable,
  TripPassage,
  Vehicle,
} from '@/backend/graphqlOperations';
import { serviceDayOf, type Call, type Moment } from '../world';
import type { Context } from './context';
import { isServed } from './records';
import { refuse } from './errors';

const isOver = (calls: Call[], now: Moment) => {
  const { planned, realtime } = calls.at(-1)!;
  return (realtime ?? planned).arrival <= now;
};

/** The crowdedness after the next stop. */
const crowdednessOf = (calls: Call[]) =>
  (calls.find(({ isHighlighted }) => isHighlighted) ?? calls.find(isServed))?.occupancy;

export const rideQueries = {
  ridesTimetableV2(
    _: unknown,
    { input }: QueryRidesTimetableV2Args,
    { world, records }: Context,
  ): RidesTimetable {
    const ride = world.ride(input.tripId);
    const calls = ride ? world.callsOf(ride, records.now) : [];
    if (!ride) throw refuse('There is no such ride.', { code: 'TRIP_NOT_FOUND', status: 404 });
    if (isOver(calls, records.now) && !input.forceData) {
      throw refuse('The ride is over.', { code: 'TRIP_NOT_FOUND', status: 410 });
    }
    const course = world.courseOf(ride);
    return {
      destination: records.rideLine(ride).destination,
      hasNoLiveTracking: !ride.isTracked,
      vehicleNumber: ride.isTracked ? ride.vehicleNumber : undefined,
      isRideCancelled: ride.isCancelled,
      crowdedness: crowdednessOf(calls),
      detourPatterns: course.closed,
      patternActual: input.includePattern ? course.driven : undefined,
      passages: calls.map((call): RidePassage => ({
        ...records.call(call),
        ...records.calledStop(call),
        isHighlighted: call.isHighlighted,
        visitNr: call.visitNr,
      })),
    };
  },

  vehicle(_: unknown, { input }: QueryVehicleArgs, { world, records }: Context): Vehicle {
    const { vehicleNumber } = input;
    const ride = world.rideOfVehicle(vehicleNumber, records.now);
    if (!ride) throw refuse('No such vehicle is on the road.', { code: 'NOT_FOUND', status: 404 });
    const position = world.positionOf(vehicleNumber, records.now);
    const line = records.rideLine(ride);
    return {
      vehicleNumber,
      trip: {
        id: ride.id,
        destination: line.destination,
        line,
        passages: world.callsOf(ride, records.now).map((call): TripPassage => ({
          ...records.call(call),
          stop: records.calledStop(call).stop,
          line,
          isServed: isServed(call),
          visitNr: call.visitNr,
        })),
      },
      vehicleLocation: position && {
        currentStopId: position.currentStopId,
        lastStopId: position.lastStopId,
        nextStopId: position.nextStopId,
        location: position.coordinate,
        locationTimestamp: new Date(position.timestamp).toISOString(),
      },
    };
  },

  /** By the vehicle's position, else by the journey number that the beacon sends. */
  beaconInfo(_: unknown, { input }: QueryBeaconInfoArgs, { world, records }: Context): BeaconInfo {
    const { vehicleNumber, journey, lineGroupId } = input;
    const position = world.positionOf(vehicleNumber, records.now);
    const day = serviceDayOf(records.now).replaceAll('-', '');
    const ride = position?.ride ?? world.ride(`${lineGroupId}_${journey}_${day}`);
    if (!ride) {
      throw refuse('Nothing is known of this vehicle.', { code: 'BEACON_INFO_NOT_FOUND', status: 404 });
    }
    const calls = world.callsOf(ride, records.now);
    return {
      vehicleNumber,
      tripId: ride.id,
      stopId: input.stopId ?? calls.find(({ isHighlighted }) => isHighlighted)?.stop.id,
      zone: input.zone,
      block: input.block ?? String(ride.block),
      dataSource: position ? 'VEHICLE_API' : 'TIMETABLE',
      line: records.rideLine(ride),
      crowdedness: crowdednessOf(calls),
    };
  },
};
