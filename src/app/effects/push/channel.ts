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

/** Makes the backend send the account's messages to this phone. */
const registerChannel = async (auth0id: string) => {
  const channelId = await getChannelId();
  const registered = deviceSelectors.getAirshipChannelId(getState());
  const owner = deviceSelectors.getAirshipChannelOwner(getState());
  logger.info('Channel', channelId, 'registered before:', registered);
  pendingUnregistrations.drop(auth0id);
  if (channelId && (channelId !== registered || auth0id !== owner)) {
    try {
      if (auth0id !== owner) dispatch(deviceActions.clearAirshipChannelId());
      dispatch(deviceActions.setAirshipChannelOwner(auth0id));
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
    // Only requests that didn't reach the server are repeated.
    if (Object(error).networkError) pendingUnregistrations.add(input);
  }
};

/** Makes the backend stop sending the account's messages to this phone. */
const unregisterChannel = async (auth0id: string) => {
  const current = await getChannelId();
  makeKnown(current);
  const channelId = current ?? deviceSelectors.getAirshipChannelId(getState());
  if (!channelId) return;
  dispatch(deviceActions.clearAirshipChannelId());
  await unregister({ channelId, auth0id });
};

/**
 * Assigns the channel to the current account, and removes it from the previous one, which may have been signed out
 * automatically.
 */
export const assignChannel = async (auth0id?: string) => {
  const owner = deviceSelectors.getAirshipChannelOwner(getState());
  if (owner && owner !== auth0id) await unregisterChannel(owner);
  if (auth0id) await registerChannel(auth0id);
};

/** Repeats requests that failed offline. */
export const retryUnregistrations = async () => {
  for (const input of pendingUnregistrations.take()) await unregister(input);
};
