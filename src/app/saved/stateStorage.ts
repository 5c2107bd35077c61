import { MMKVStorage, mmkvStorage } from '@/device/storage';
import { mergeSaves } from './mergeSaves';

/** The state as this page knew it when it last read or saved it. */
let known: string | undefined;

const joined = (next: string, saved?: string) => {
  if (!saved || saved === known) return next;
  try {
    return mergeSaves(known, next, saved);
  } catch {
    // What is damaged holds nothing to keep.
    return next;
  }
};

export const stateStorage = {
  ...mmkvStorage,
  getItem: async (key: string) => {
    known = await mmkvStorage.getItem(key);
    return known;
  },
  // Done before it returns: a reset of the app clears the storage right after the last save.
  setItem: (key: string, next: string) => {
    const text = joined(next, MMKVStorage.getString(key));
    known = next;
    return mmkvStorage.setItem(key, text);
  },
};

/** Changes what other pages of the browser have saved; this one's own state is saved by itself. */
export const changeSaved = (key: string, change: (slices: object) => object) => {
  const saved = MMKVStorage.getString(key);
  if (!saved || saved === known) return;
  try {
    const texts = JSON.parse(saved) as Record<string, string>;
    const { _persist, ...slices } = Object.fromEntries(
      Object.entries(texts).map(([name, text]) => [name, JSON.parse(text)]),
    );
    for (const [name, slice] of Object.entries(change(slices))) {
      if (name in texts) texts[name] = JSON.stringify(slice);
    }
    MMKVStorage.set(key, JSON.stringify(texts));
  } catch {
    // What is damaged gives way to this page's own state at its next save.
  }
};
