import { getAuth0Config } from '@/config/remoteConfig';
import { subscribe } from '@/utils/pubSub';
import { wait } from '@/utils/wait';
import { createProviderClient, type ProviderClient } from './client';

const TIMEOUT = 30_000;
const PATIENCE = 2000;

let held: { domain: string; clientId: string; client: ProviderClient } | undefined;

subscribe('remote-config', (_topic, config) => {
  const { domain, clientId } = getAuth0Config(config);
  if (held?.domain === domain && held.clientId === clientId) return;
  held = { domain, clientId, client: createProviderClient(domain, clientId, TIMEOUT) };
});

/** The one client of the identity provider, made from each published configuration that names another. */
export const getAuth0Instance = async (): Promise<ProviderClient> => {
  if (!held) await wait(PATIENCE);
  if (held) return held.client;
  throw new Error('No Auth0 client object available. This can happen if the remote config never resolves.');
};
