import { getApolloClient } from '@/backend/apollo';
import { getErrorWithCode } from '@/backend/graphqlErrorCodes';
import {
  VehicleResultDocument,
  type VehicleResultQuery,
  type VehicleResultQueryVariables,
} from '@/backend/graphqlOperations';
import {
  clearActiveStopNotification,
  getActiveStopNotification,
  isOutdated,
  setActiveStopNotification,
  type ActiveStopNotification,
} from '@/notifications/stopAlarm';
import { dispatch, getState } from '@/store/storeRef';
import { createLogger } from '@/utils/logger';

const TOO_OLD = 'timing (running for more than 2.5h)';
const logger = createLogger('FollowYourRideEffect');

/** Why the alarm is no longer valid; undefined if it may still be. */
const faultOf = async (alarm: ActiveStopNotification): Promise<string | undefined> => {
  const { vehicleNumber, tripId, stop, visitNr } = alarm;
  try {
    const { data } = await getApolloClient().query<VehicleResultQuery, VehicleResultQueryVariables>({
      query: VehicleResultDocument,
      variables: { input: { vehicleNumber } },
      fetchPolicy: 'no-cache',
    });
    const trip = data.vehicle?.trip;
    if (isOutdated(alarm, trip?.passages?.[0]?.serverTime)) return TOO_OLD;
    if (!trip) return undefined;
    if (trip.id !== tripId) {
      return `different trip ID for vehicle, looking for ${tripId} but was ${trip.id}`;
    }
    const callsThere = trip.passages?.some(
      passage => passage.stop?.id === stop.id && passage.visitNr === visitNr,
    );
    return callsThere ? undefined : 'stop not found in passages';
  } catch (error) {
    if (getErrorWithCode(error, 'NOT_FOUND')) return `404-error for vehicle ${vehicleNumber}`;
    return isOutdated(alarm) ? TOO_OLD : undefined;
  }
};

/**
 * Removes an alarm that is too old or belongs to another ride than the vehicle's current one. Returns false if it did.
 */
export const activeStopNotificationValidCheck = async (alarm: ActiveStopNotification): Promise<boolean> => {
  // Else each new position would ask again.
  if (isOutdated(alarm)) dispatch(setActiveStopNotification({ ...alarm, ageCheckedAt: Date.now() }));
  const fault = await faultOf(alarm);
  // During the request it may have rung, or the traveller may have set another one.
  const current = getActiveStopNotification(getState());
  const isWaiting = current?.timestamp === alarm.timestamp && !current.hasShownNotification;
  if (!fault || !isWaiting) return true;
  logger.debug(`Clear active stop notification because of ${fault}`);
  dispatch(clearActiveStopNotification());
  return false;
};
