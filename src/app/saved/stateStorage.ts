import { MMKVStorage, mmkvStorage } from '@/device/storage';
import { mergeSaves } from './mergeSaves';

/** The state as this page last read or saved it. */
let known: string | undefined;

const joined = (next: string, saved?: string) => {
  if (!saved || saved === known) return next;
  try {
    return mergeSaves(known, next, saved);
  } catch {
    // Damaged data is overwritten.
    return next;
  }
};

export const stateStorage = {
  ...mmkvStorage,
  getItem: async (key: string) => {
    known = await mmkvStorage.getItem(key);
    return known;
  },
  // Synchronous, since a reset of the app clears the storage right after the last save.
  setItem: (key: string, next: string) => {
    const text = joined(next, MMKVStorage.getString(key));
    known = next;
    return mmkvStorage.setItem(key, text);
  },
};

/** Changes the state that other tabs have saved. This tab's own state is saved separately. */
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
    // Damaged data is overwritten by the next save.
  }
};
