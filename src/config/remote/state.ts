import { createLogger } from '@/utils/logger';
import { publish } from '@/utils/pubSub';
import { CONFIG_NAMES, getRemoteConfig } from './api';
import type { RemoteConfig } from './document';
import { fallbackRemoteConfig } from './fallback';
import { readStoredState, storeState, type RemoteConfigState } from './storage';

declare module '@/utils/pubSub' {
  interface Topics {
    'remote-config': RemoteConfig;
  }
}

/** In milliseconds. Zero: every refresh fetches again. */
const MAX_AGE = 0;

const logger = createLogger('Remote Config Interface');

let state: RemoteConfigState = {
  name: 'prd',
  cfgs: { prd: { cfg: fallbackRemoteConfig }, beta: { cfg: fallbackRemoteConfig } },
};

/** The current document, from memory. Call it each time a value is needed, since the document changes. */
export const getConfig = (): RemoteConfig => {
  const document = state.cfgs[state.name]?.cfg;
  if (!document) logger.error(`No config was found for "${state.name}"`);
  return document ?? fallbackRemoteConfig;
};

export const getConfigType = () => state.name;
export const getConfigTypes = (): readonly string[] => CONFIG_NAMES;

const announce = () => publish('remote-config', getConfig());

const save = () => {
  logger.info('Saving the remote config state to async storage');
  logger.debug({ name: state.name, cfgs: Object.keys(state.cfgs) });
  try {
    storeState(state);
    logger.info('Successfully stored the remote config state');
  } catch (error) {
    logger.error('Something went wrong when saving the azure remote config');
    logger.error(error);
  }
};

const isStale = (type: string) => {
  const lastUpdated = state.cfgs[type]?.lastUpdated;
  return !lastUpdated || Date.now() - lastUpdated > MAX_AGE;
};

const fetchType = async (type: string) => {
  logger.info(`Refreshing remote config for ${type}`);
  try {
    const cfg = await getRemoteConfig(type);
    state = { ...state, cfgs: { ...state.cfgs, [type]: { cfg, lastUpdated: Date.now() } } };
    logger.info(`Refreshed remote config for ${type} successfully`);
  } catch (error) {
    logger.error(`Something went wrong when fetching remote config for ${type}`, error);
  }
};

export const retrieveCachedConfig = async () => {
  logger.info('Loading the azure remote config from async storage');
  try {
    const stored = await readStoredState();
    if (!stored) {
      logger.info('No cached azure remote config found');
      return;
    }
    state = stored;
    logger.info('Successfully loaded cached azure remote config');
    announce();
  } catch (error) {
    logger.error('Something went wrong when loading the cached azure remote config');
    logger.error(error);
  }
};

/** Fetches the given type, or every stale type that is stored, then publishes and saves the result. */
export const refreshConfig = async (type?: string) => {
  if (type !== undefined) await fetchType(type);
  else {
    for (const each of Object.keys(state.cfgs)) {
      if (isStale(each)) await fetchType(each);
      else logger.debug(`Not refreshing remote config  for ${each} due to cache`);
    }
  }
  announce();
  save();
};

/** Switches to the type after its fetch, whether that succeeded or not. */
export const setConfigType = async (type: string) => {
  logger.info(`Setting remote config to ${type}`);
  if (isStale(type)) await refreshConfig(type);
  else logger.debug('Not refreshing remote config due to cache');
  state = { ...state, name: type };
  announce();
  save();
};
