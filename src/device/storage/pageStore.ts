import type { KeyValueStore } from './stores';

type Page = Pick<Storage, 'getItem' | 'setItem' | 'removeItem'> & { keys: () => string[] };

/** Some browsers refuse local storage in private windows: then things are remembered until the page closes. */
const open = (): Page => {
  try {
    const storage = window.localStorage;
    return {
      getItem: key => storage.getItem(key),
      setItem: (key, value) => storage.setItem(key, value),
      removeItem: key => storage.removeItem(key),
      keys: () => Object.keys(storage),
    };
  } catch {
    const held = new Map<string, string>();
    return {
      getItem: key => held.get(key) ?? null,
      setItem: (key, value) => void held.set(key, value),
      removeItem: key => void held.delete(key),
      keys: () => [...held.keys()],
    };
  }
};

export const page = open();

/** Texts lie as they are under "NAME/KEY", booleans under "NAME?KEY". */
export const createPageStore = (name: string): KeyValueStore => {
  const text = (key: string) => `${name}/${key}`;
  const flag = (key: string) => `${name}?${key}`;
  const remove = (key: string) => page.removeItem(key);
  return {
    set: (key, value) => {
      const [kept, dropped] = typeof value === 'boolean' ? [flag(key), text(key)] : [text(key), flag(key)];
      page.setItem(kept, String(value));
      remove(dropped);
    },
    getString: key => page.getItem(text(key)) ?? undefined,
    getBoolean: key => {
      const value = page.getItem(flag(key));
      return value === null ? undefined : value === 'true';
    },
    delete: key => [text(key), flag(key)].forEach(remove),
    clearAll: () =>
      page
        .keys()
        .filter(key => key.startsWith(text('')) || key.startsWith(flag('')))
        .forEach(remove),
  };
};
