import { earlierStorage, MMKVStorage } from '@/device/storage';

/** Migrates a record from the asynchronous storage of earlier versions, once; `flag` marks it as done. */
export const moveEarlierRecord = async (key: string, flag: string) => {
  if (MMKVStorage.getBoolean(flag)) return;
  const text = await earlierStorage.getItem(key);
  if (text) MMKVStorage.set(key, text);
  await earlierStorage.removeItem(key);
  MMKVStorage.set(flag, true);
};
