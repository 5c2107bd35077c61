import { earlierStorage, MMKVStorage } from '@/device/storage';

/** Takes over, once, what an earlier version of the app kept in the asynchronous store; `flag` remembers it. */
export const moveEarlierRecord = async (key: string, flag: string) => {
  if (MMKVStorage.getBoolean(flag)) return;
  const text = await earlierStorage.getItem(key);
  if (text) MMKVStorage.set(key, text);
  await earlierStorage.removeItem(key);
  MMKVStorage.set(flag, true);
};
