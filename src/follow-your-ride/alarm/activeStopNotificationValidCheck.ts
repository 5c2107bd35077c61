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
  type ActiveStopNotification,
} from '@/notifications/stopAlarm';
import { dispatch, getState } from '@/store/storeRef';
import { createLogger } from '@/utils/logger';

const logger = createLogger('FollowYourRideEffect');

/** Why the alarm is no longer valid; undefined if it may still be. */
const faultOf = async (alarm: ActiveStopNotification): Promise<string | undefined> => {
  const { vehicleNumber, tripId, stop, visitNr } = alarm;
  if (isOutdated(alarm)) return 'timing (running for more than 2.5h)';
  try {
    const { data } = await getApolloClient().query<VehicleResultQuery, VehicleResultQueryVariables>({
      query: VehicleResultDocument,
      variables: { input: { vehicleNumber } },
      fetchPolicy: 'no-cache',
    });
    const trip = data.vehicle?.trip;
    if (!trip) return undefined;
    if (trip.id !== tripId) {
      return `different trip ID for vehicle, looking for ${tripId} but was ${trip.id}`;
    }
    const callsThere = trip.passages?.some(
      passage => passage.stop?.id === stop.id && passage.visitNr === visitNr,
    );
    return callsThere ? undefined : 'stop not found in passages';
  } catch (error) {
    return getErrorWithCode(error, 'NOT_FOUND') ? `404-error for vehicle ${vehicleNumber}` : undefined;
  }
};

/**
 * Removes an alarm that is too old or belongs to another ride than the vehicle's current one. Returns false if it did.
 */
export const activeStopNotificationValidCheck = async (alarm: ActiveStopNotification): Promise<boolean> => {
  const fault = await faultOf(alarm);
  // The traveller may have set another alarm during the request.
  const isStillSet = getActiveStopNotification(getState())?.timestamp === alarm.timestamp;
  if (!fault || !isStillSet) return true;
  logger.debug(`Clear active stop notification because of ${fault}`);
  dispatch(clearActiveStopNotification());
  return false;
};
