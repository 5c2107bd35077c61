import type { KeyValueStore } from './stores';

type Page = Pick<Storage, 'getItem' | 'setItem' | 'removeItem'> & { keys: () => string[] };

/** Some browsers throw here in private windows. */
const findStorage = (kind: 'localStorage' | 'sessionStorage') => {
  try {
    return window[kind];
  } catch {
    return undefined;
  }
};

/** The browser's storage, with a fallback in memory for when it is missing or full. */
const open = (kind: 'localStorage' | 'sessionStorage'): Page => {
  const storage = findStorage(kind);
  const held = new Map<string, string>();
  return {
    getItem: key => held.get(key) ?? storage?.getItem(key) ?? null,
    setItem: (key, value) => {
      held.set(key, value);
      try {
        if (!storage) return;
        storage.setItem(key, value);
        held.delete(key);
      } catch {
        // The old stored value is kept for the next visit: better old than none.
      }
    },
    removeItem: key => {
      held.delete(key);
      storage?.removeItem(key);
    },
    keys: () => [...new Set([...held.keys(), ...Object.keys(storage ?? {})])],
  };
};

export const page = open('localStorage');
/** Kept until the tab is closed. */
export const tab = open('sessionStorage');

/** Texts are stored under "NAME/KEY", booleans under "NAME?KEY". */
export const createPageStore = (name: string, storage = page): KeyValueStore => {
  const text = (key: string) => `${name}/${key}`;
  const flag = (key: string) => `${name}?${key}`;
  const remove = (key: string) => storage.removeItem(key);
  return {
    set: (key, value) => {
      const [kept, dropped] = typeof value === 'boolean' ? [flag(key), text(key)] : [text(key), flag(key)];
      storage.setItem(kept, String(value));
      remove(dropped);
    },
    getString: key => storage.getItem(text(key)) ?? undefined,
    getBoolean: key => {
      const value = storage.getItem(flag(key));
      return value === null ? undefined : value === 'true';
    },
    delete: key => [text(key), flag(key)].forEach(remove),
    clearAll: () =>
      storage
        .keys()
        .filter(key => key.startsWith(text('')) || key.startsWith(flag('')))
        .forEach(remove),
  };
};
