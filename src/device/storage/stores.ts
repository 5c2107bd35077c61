export interface KeyValueStore {
  set: (key: string, value: string | boolean) => void;
  getString: (key: string) => string | undefined;
  getBoolean: (key: string) => boolean | undefined;
  delete: (key: string) => void;
  clearAll: () => void;
}

interface Given {
  app: KeyValueStore;
  /** What the phone's services remember about themselves; a reset of the app leaves it alone. */
  services: KeyValueStore;
  readEarlier: (key: string) => Promise<string | null>;
}

const EARLIER_STORE_CLOSED = 'earlier-store-closed';

export const joinStores = ({ app, services, readEarlier }: Given) => ({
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

  /**
   * The asynchronous store of earlier versions, only ever read. Once the app was reset it counts as empty, or
   * what earlier versions left there would come back.
   */
  earlierStorage: {
    getItem: async (key: string): Promise<string | null> =>
      services.getBoolean(EARLIER_STORE_CLOSED) ? null : readEarlier(key),
  },
});
