import AsyncStorage from '@react-native-async-storage/async-storage';
import { createMMKV, type MMKV } from 'react-native-mmkv';
import { joinStores, type KeyValueStore } from './storage/stores';

const over = (store: MMKV): KeyValueStore => ({
  set: (key, value) => store.set(key, value),
  getString: key => store.getString(key),
  getBoolean: key => store.getBoolean(key),
  delete: key => void store.remove(key),
  clearAll: () => store.clearAll(),
});

export const serviceStorage = over(createMMKV({ id: 'device-services' }));

export const { MMKVStorage, mmkvStorage, earlierStorage } = joinStores({
  app: over(createMMKV()),
  services: serviceStorage,
  earlier: AsyncStorage,
});

/** For what only concerns this run of the app and the next: each tab of a browser has its own. */
export const tabStorage = MMKVStorage;
