export interface KeyValueStore {
  set: (key: string, value: string | boolean) => void;
  getString: (key: string) => string | undefined;
  getBoolean: (key: string) => boolean | undefined;
  delete: (key: string) => void;
  clearAll: () => void;
}

/** The asynchronous storage of earlier versions. */
interface EarlierStore {
  getItem: (key: string) => Promise<string | null>;
  removeItem: (key: string) => Promise<void>;
}

interface Given {
  app: KeyValueStore;
  /** Data of the device services, which a reset of the app keeps. */
  services: KeyValueStore;
  earlier: EarlierStore;
}

const EARLIER_STORE_CLOSED = 'earlier-store-closed';

export const joinStores = ({ app, services, earlier }: Given) => ({
  /** The key-value store of the app. */
  MMKVStorage: {
    ...app,
    clearAll: () => {
      app.clearAll();
      services.set(EARLIER_STORE_CLOSED, true);
    },
  } satisfies KeyValueStore,

  /** The same store for libraries that expect promises; it still writes synchronously. */
  mmkvStorage: {
    setItem: async (key: string, value: string) => {
      app.set(key, value);
      return true;
    },
    getItem: async (key: string) => app.getString(key),
    removeItem: async (key: string) => app.delete(key),
  },

  /** Empty after a reset of the app, which would else restore the data of an earlier version. */
  earlierStorage: {
    getItem: async key => (services.getBoolean(EARLIER_STORE_CLOSED) ? null : earlier.getItem(key)),
    removeItem: key => earlier.removeItem(key),
  } satisfies EarlierStore,
});
