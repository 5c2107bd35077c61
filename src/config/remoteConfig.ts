export * from './remoteConfigGetters';
export {
  getConfig,
  getConfigType,
  getConfigTypes,
  refreshConfig,
  retrieveCachedConfig,
  setConfigType,
} from './remote/state';
export type * from './remote/document';
