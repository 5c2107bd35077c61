import { getApolloClient, updateAirshipChannelId } from '@/backend/apollo';
import {
  RegisterAirshipChannelIdDocument,
  UnregisterAirshipChannelIdDocument,
  type UnregisterAirshipChannelIdInput,
} from '@/backend/graphqlOperations';
import { getChannelId } from '@/device/pushService';
import { deviceActions, deviceSelectors } from '@/store/device';
import { dispatch, getState } from '@/store/storeRef';
import { setUserAttribute } from '@/telemetry/bugReporter';
import { createLogger } from '@/utils/logger';
import { pendingUnregistrations } from './pendingUnregistrations';

const logger = createLogger('airship');

const makeKnown = (channelId?: string) => {
  updateAirshipChannelId(channelId);
  setUserAttribute('Airship Channel ID', channelId ?? 'unknown');
};

/** Sends the messages for this traveller to this phone. */
export const registerChannel = async (auth0id: string) => {
  const channelId = await getChannelId();
  const registered = deviceSelectors.getAirshipChannelId(getState());
  logger.info('Channel', channelId, 'registered before:', registered);
  pendingUnregistrations.drop(auth0id);
  if (channelId && channelId !== registered) {
    try {
      const variables = { input: { channelId } };
      await getApolloClient().mutate({ mutation: RegisterAirshipChannelIdDocument, variables });
      dispatch(deviceActions.setAirshipChannelId(channelId));
    } catch (error) {
      logger.error('The channel could not be registered', error);
    }
  }
  makeKnown(channelId);
};

const unregister = async (input: UnregisterAirshipChannelIdInput) => {
  try {
    await getApolloClient().mutate({ mutation: UnregisterAirshipChannelIdDocument, variables: { input } });
  } catch (error) {
    // Only a request that never reached the server is worth repeating.
    if (Object(error).networkError) pendingUnregistrations.add(input);
  }
};

/** Keeps the messages of a traveller who signed out away from this phone. */
export const unregisterChannel = async (auth0id: string) => {
  const channelId = await getChannelId();
  makeKnown(channelId);
  if (!channelId) return;
  dispatch(deviceActions.clearAirshipChannelId());
  await unregister({ channelId, auth0id });
};

/** What could not be said offline is said when the connection is back. */
export const retryUnregistrations = async () => {
  for (const input of pendingUnregistrations.take()) await unregister(input);
};
