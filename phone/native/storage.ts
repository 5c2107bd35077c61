import { expoModule } from './expo';
import { machine } from './machine';
import { nothing } from './nothing';

type Value = string | number | boolean;
type Entries = [key: string, value: Value][];

const stored = JSON.parse(machine.stored) as Record<string, Entries>;
const stores = new Map(Object.entries(stored).map(([name, entries]) => [name, new Map(entries)]));

/** A key-value store, which a restart of the app keeps. */
export const openStore = (name: string): Map<string, Value> => {
  const store = stores.get(name) ?? new Map<string, Value>();
  stores.set(name, store);
  return store;
};

/** The content of all stores, as JSON. */
export const readStores = () =>
  JSON.stringify(Object.fromEntries([...stores].map(([name, store]) => [name, [...store]])));

/** The fast key-value store, MMKV. */
const openFastStore = ({ id }: { id: string }) => {
  const store = openStore(id);
  const read = (type: string) => (key: string) => {
    const value = store.get(key);
    return typeof value === type ? value : undefined;
  };
  return {
    id,
    set: (key: string, value: Value) => void store.set(key, value),
    getString: read('string'),
    getBoolean: read('boolean'),
    getNumber: read('number'),
    contains: (key: string) => store.has(key),
    remove: (key: string) => store.delete(key),
    getAllKeys: () => [...store.keys()],
    clearAll: () => store.clear(),
    // Other processes could change the file.
    checkContentChanged: nothing,
    addOnValueChangedListener: () => ({ remove: nothing }),
  };
};

const fastStorage: Record<string, object> = {
  MMKVFactory: { defaultMMKVInstanceId: 'mmkv.default', initializeMMKV: nothing, createMMKV: openFastStore },
  MMKVPlatformContext: { getBaseDirectory: () => '/data/mmkv', getAppGroupDirectory: nothing },
};

const installFastStorage = () =>
  Object.assign(globalThis, {
    NitroModulesProxy: {
      createHybridObject: (name: string) => fastStorage[name],
      hasHybridObject: (name: string) => name in fastStorage,
    },
  });

const slow = openStore('async-storage');
type Done = (error: null, entries?: [string, Value | null][]) => void;

const secrets = openStore('secure-store');

export const storageModules = {
  NitroModules: { install: () => void installFastStorage() },
  RNCAsyncStorage: {
    multiGet: (keys: string[], done: Done) =>
      done(
        null,
        keys.map(key => [key, slow.get(key) ?? null]),
      ),
    multiSet: (entries: Entries, done: Done) => {
      entries.forEach(([key, value]) => slow.set(key, value));
      done(null);
    },
    multiRemove: (keys: string[], done: Done) => {
      keys.forEach(key => slow.delete(key));
      done(null);
    },
  },
  ExpoSecureStore: expoModule({
    AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: 1,
    getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
    setValueWithKeyAsync: async (value: string, key: string) => void secrets.set(key, value),
    deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
  }),
};
