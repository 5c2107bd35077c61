import { getAuth0Config } from '@/config/remoteConfig';
import { subscribe } from '@/utils/pubSub';
import { wait } from '@/utils/wait';
import { createProviderClient, type ProviderClient } from './client';

const REQUEST_TIMEOUT = 30_000;
const CONFIG_TIMEOUT = 2000;

let held: { domain: string; clientId: string; client: ProviderClient } | undefined;

subscribe('remote-config', (_topic, config) => {
  const { domain, clientId } = getAuth0Config(config);
  if (held?.domain === domain && held.clientId === clientId) return;
  held = { domain, clientId, client: createProviderClient(domain, clientId, REQUEST_TIMEOUT) };
});

/** The one client of the identity provider, made from each published configuration that names another. */
export const getAuth0Instance = async (): Promise<ProviderClient> => {
  if (!held) await wait(CONFIG_TIMEOUT);
  if (held) return held.client;
  throw new Error('No Auth0 client object available. This can happen if the remote config never resolves.');
};
