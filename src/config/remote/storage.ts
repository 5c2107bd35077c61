import { MMKVStorage } from '@/device/storage';
import { moveEarlierRecord } from '../earlierRecord';
import type { RemoteConfig } from './document';

export interface RemoteConfigState {
  /** The current type. */
  name: string;
  cfgs: Partial<Record<string, { cfg: RemoteConfig; lastUpdated?: number }>>;
}

const KEY = '@remote-config-azure';
const MOVED = 'migration-12072021-rccachemmk';

const isState = (value: unknown): value is RemoteConfigState => {
  const { name, cfgs } = (value ?? {}) as Partial<RemoteConfigState>;
  return typeof name === 'string' && typeof cfgs === 'object' && cfgs !== null;
};

export const readStoredState = async (): Promise<RemoteConfigState | undefined> => {
  await moveEarlierRecord(KEY, MOVED);
  const text = MMKVStorage.getString(KEY);
  if (!text) return undefined;
  try {
    const value: unknown = JSON.parse(text);
    return isState(value) ? value : undefined;
  } catch (error) {
    console.error(error);
    return undefined;
  }
};

export const storeState = (state: RemoteConfigState) => MMKVStorage.set(KEY, JSON.stringify(state));
