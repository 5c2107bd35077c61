import { getApolloClient } from '@/backend/apollo';
import { getErrorWithCode } from '@/backend/graphqlErrorCodes';
import { VehicleResultDocument, type VehicleResultQuery } from '@/backend/graphqlOperations';
import { isOutdated, type ActiveStopNotification } from '@/notifications/stopAlarm';
import { isDeparted, isRealtime, isSkipped } from '@/signs/departures';
import type { UserLocation } from '@/store/location';
import type { Answer } from './decide';
import { isElsewhere } from './isElsewhere';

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

/** Why the vehicle doesn't take the traveller to the stop any more; undefined if it may. */
const faultOf = ({ tripId, stop, visitNr }: ActiveStopNotification, trip: Vehicle['trip']) => {
  if (!trip) return undefined;
  if (trip.id !== tripId) {
    return `different trip ID for vehicle, looking for ${tripId} but was ${trip.id}`;
  }
  const call = trip.passages?.find(passage => passage.stop?.id === stop.id && passage.visitNr === visitNr);
  if (!call || isSkipped(call)) return 'stop not found in passages';
  return isRealtime(call) && isDeparted(call) ? 'stop passed' : undefined;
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
  return { fault, hasLeft, isOld: isOutdated(alarm) };
};
