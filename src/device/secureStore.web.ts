import { openCipher } from './secureStore/cipher';
import { keepInOrder, type SecureStore } from './secureStore/order';
import { serviceStorage } from './storage';

/** Without a database or encryption (a page without https, some private windows) values last as long as the page. */
const holdInMemory = (): SecureStore => {
  const held = new Map<string, string>();
  return {
    getItem: async key => held.get(key) ?? null,
    setItem: async (key, value) => void held.set(key, value),
    removeItem: async key => void held.delete(key),
  };
};

let opened: Promise<SecureStore> | undefined;
const open = () => (opened ??= openCipher().catch(holdInMemory));

// Set once something was stored: until then the start can skip opening the database, which is slow.
const USED = 'secure-store-used';
const isUsed = () => serviceStorage.getBoolean(USED) === true;

export const secureStore = keepInOrder(
  {
    getItem: async key => (isUsed() ? (await open()).getItem(key) : null),
    setItem: async (key, value) => {
      serviceStorage.set(USED, true);
      await (await open()).setItem(key, value);
    },
    removeItem: async key => {
      if (isUsed()) await (await open()).removeItem(key);
    },
  },
  serviceStorage,
);
