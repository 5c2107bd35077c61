import { getApolloClient } from '@/backend/apollo';
import { getErrorWithCode } from '@/backend/graphqlErrorCodes';
import { VehicleResultDocument, type VehicleResultQuery } from '@/backend/graphqlOperations';
import {
  clearActiveStopNotification,
  getActiveStopNotification,
  isOutdated,
  setActiveStopNotification,
  type ActiveStopNotification,
} from '@/notifications/stopAlarm';
import { isDeparted, isRealtime, isSkipped } from '@/signs/departures';
import type { UserLocation } from '@/store/location';
import { dispatch, getState } from '@/store/storeRef';
import { createLogger } from '@/utils/logger';
import { isElsewhere } from './isElsewhere';

const TOO_OLD = 'timing (running for more than 2.5h)';
const logger = createLogger('FollowYourRideEffect');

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
 * Removes an alarm that is too old, or to whose stop the vehicle doesn't go any more. Returns whether the traveller must
 * be told. `here` is the phone's position on the way.
 */
export const activeStopNotificationValidCheck = async (
  alarm: ActiveStopNotification,
  here?: UserLocation,
): Promise<boolean> => {
  let vehicle: Vehicle | undefined;
  let fault: string | undefined;
  try {
    vehicle = await fetchVehicle(alarm.vehicleNumber);
    fault = faultOf(alarm, vehicle?.trip);
  } catch (error) {
    if (getErrorWithCode(error, 'NOT_FOUND')) fault = `404-error for vehicle ${alarm.vehicleNumber}`;
    // Perhaps only the clock was changed, and the alarm can still ring.
    else if (here) return false;
  }
  // During the request it may have rung, or the traveller may have set another one.
  const current = getActiveStopNotification(getState());
  if (current?.timestamp !== alarm.timestamp || current.hasShownNotification) return false;

  const isOnRide = vehicle?.trip?.id === alarm.tripId;
  const hasLeft = here && vehicle && isOnRide ? isElsewhere(here, vehicle) : current.hasLeft;
  // Asked now, since the answer also corrects the server's clock.
  const isOld = isOutdated(alarm);
  if (isOld || (fault && !hasLeft)) {
    logger.debug(`Clear active stop notification because of ${isOld ? TOO_OLD : fault}`);
    dispatch(clearActiveStopNotification());
    return !hasLeft;
  }
  if (hasLeft !== current.hasLeft) dispatch(setActiveStopNotification({ ...current, hasLeft }));
  return false;
};
