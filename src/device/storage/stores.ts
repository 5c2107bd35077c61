export interface KeyValueStore {
  set: (key: string, value: string | boolean) => void;
  getString: (key: string) => string | undefined;
  getBoolean: (key: string) => boolean | undefined;
  delete: (key: string) => void;
  clearAll: () => void;
}

/** The asynchronous store of earlier versions. */
export interface EarlierStore {
  getItem: (key: string) => Promise<string | null>;
  removeItem: (key: string) => Promise<void>;
}

interface Given {
  app: KeyValueStore;
  /** What the phone's services remember about themselves; a reset of the app leaves it alone. */
  services: KeyValueStore;
  earlier: EarlierStore;
}

const EARLIER_STORE_CLOSED = 'earlier-store-closed';

export const joinStores = ({ app, services, earlier }: Given) => ({
  /** The app's one key-value store. */
  MMKVStorage: {
    ...app,
    clearAll: () => {
      app.clearAll();
      services.set(EARLIER_STORE_CLOSED, true);
    },
  } satisfies KeyValueStore,

  /** The same store for libraries that expect promises. Its work is done before it returns. */
  mmkvStorage: {
    setItem: async (key: string, value: string) => {
      app.set(key, value);
      return true;
    },
    getItem: async (key: string) => app.getString(key),
    removeItem: async (key: string) => app.delete(key),
  },

  /** Once the app was reset this store counts as empty, or what earlier versions left there would come back. */
  earlierStorage: {
    getItem: async key => (services.getBoolean(EARLIER_STORE_CLOSED) ? null : earlier.getItem(key)),
    removeItem: key => earlier.removeItem(key),
  } satisfies EarlierStore,
});
