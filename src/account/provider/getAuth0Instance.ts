import { getAuth0Config, getConfigType, refreshConfig } from '@/config/remoteConfig';
import { subscribe } from '@/utils/pubSub';
import { createProviderClient, type ProviderClient } from './client';

const REQUEST_TIMEOUT = 30_000;

let tellConfigured = () => {};
const isConfigured = new Promise<void>(resolve => {
  tellConfigured = resolve;
});

let held: { domain: string; clientId: string; client: ProviderClient } | undefined;

subscribe('remote-config', (_topic, config) => {
  const { domain, clientId } = getAuth0Config(config);
  if (held?.domain === domain && held.clientId === clientId) return;
  held = { domain, clientId, client: createProviderClient(domain, clientId, REQUEST_TIMEOUT) };
  tellConfigured();
});

/** The provider's client, created again when the configuration names another provider. */
export const getAuth0Instance = async (): Promise<ProviderClient> => {
  // On the first visit the configuration may not be there yet: wait for it. If it can't be fetched, the built-in one
  // is used.
  if (!held) await Promise.race([isConfigured, refreshConfig(getConfigType())]);
  if (held) return held.client;
  throw new Error('No Auth0 client object available. This can happen if the remote config never resolves.');
};
