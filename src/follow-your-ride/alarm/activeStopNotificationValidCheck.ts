import { getApolloClient } from '@/backend/apollo';
import { getErrorWithCode } from '@/backend/graphqlErrorCodes';
import { VehicleResultDocument, type VehicleResultQuery } from '@/backend/graphqlOperations';
import { getConfig, getVehicleLocationMaxAgeInSeconds } from '@/config/remoteConfig';
import { isOutdated, type ActiveStopNotification } from '@/notifications/stopAlarm';
import { isDeparted, isRealtime, isSkipped } from '@/signs/departures';
import type { UserLocation } from '@/store/location';
import type { Answer } from './decide';
import { ageOfReport, isElsewhere } from './isElsewhere';
import { positionsOf } from './progress';

type Vehicle = NonNullable<VehicleResultQuery['vehicle']>;

const fetchVehicle = async (vehicleNumber: string) => {
  const { data } = await getApolloClient().query({
    query: VehicleResultDocument,
    variables: { input: { vehicleNumber } },
    fetchPolicy: 'no-cache',
    // Else it would join a request that got stuck in a tunnel: in the background Android also stops timeouts.
    context: { queryDeduplication: false },
  });
  return data.vehicle ?? undefined;
};

const callOf = ({ stop, visitNr }: ActiveStopNotification, trip: Vehicle['trip']) =>
  trip?.passages?.find(passage => passage.stop?.id === stop.id && passage.visitNr === visitNr);

/** Why the vehicle doesn't take the traveller to the stop any more; undefined if it may. */
const faultOf = (alarm: ActiveStopNotification, trip: Vehicle['trip']) => {
  if (!trip) return undefined;
  if (trip.id !== alarm.tripId) {
    return `different trip ID for vehicle, looking for ${alarm.tripId} but was ${trip.id}`;
  }
  const call = callOf(alarm, trip);
  return !call || isSkipped(call) ? 'stop not found in passages' : undefined;
};

/** The company also calls a stop departed that a late vehicle should have left: the vehicle's own report counts more. */
const hasPassed = (alarm: ActiveStopNotification, vehicle: Vehicle) => {
  const call = callOf(alarm, vehicle.trip);
  if (!call || !isRealtime(call) || !isDeparted(call)) return false;
  const isNew = ageOfReport(vehicle) <= getVehicleLocationMaxAgeInSeconds(getConfig()) * 1000;
  const positions = isNew ? positionsOf(alarm, Number(vehicle.vehicleLocation?.lastStopId)) : undefined;
  return !positions || positions.current >= positions.target;
};

/**
 * Asks whether the vehicle still takes the traveller to the stop. On the way it gets the phone's positions, also those
 * that come until the answer. Undefined if nothing is known.
 */
export const activeStopNotificationValidCheck = async (
  alarm: ActiveStopNotification,
  positions?: UserLocation[],
): Promise<Answer | undefined> => {
  let vehicle: Vehicle | undefined;
  let fault: string | undefined;
  try {
    vehicle = await fetchVehicle(alarm.vehicleNumber);
    fault = faultOf(alarm, vehicle?.trip);
  } catch (error) {
    if (getErrorWithCode(error, 'NOT_FOUND')) fault = `404-error for vehicle ${alarm.vehicleNumber}`;
    // Perhaps only the clock was changed, and the alarm can still ring.
    else if (positions) return undefined;
  }
  const ride = vehicle?.trip?.id === alarm.tripId ? vehicle : undefined;
  // The first position may be old, and by the last one the vehicle may have gone on.
  const hasLeft = ride && positions?.every(here => isElsewhere(here, ride));
  // The answer has also corrected the server's clock.
  return { fault, hasPassed: ride && hasPassed(alarm, ride), hasLeft, isOld: isOutdated(alarm) };
};
