import { Platform } from 'react-native';
import { isTodayInBelgium } from '@/utils/dateUtils';
import { untilIdle } from '@/utils/untilIdle';
import { bundleIdentifier } from './facts';
import { serviceStorage } from './storage';
import type { StoreVersion } from './types/storeVersion';

export type { StoreVersion };

const read = async (address: string) => (await fetch(address)).text();

const askAppStore = async (): Promise<StoreVersion | undefined> => {
  // Without a country only the American store is searched.
  const address = `https://itunes.apple.com/lookup?bundleId=${bundleIdentifier}&country=be`;
  const answer = JSON.parse(await read(address));
  const [app] = answer.results;
  return app && { version: app.version, url: app.trackViewUrl };
};

/** The Play Store has no interface for this, but its page of the app contains the version. */
const askPlayStore = async (): Promise<StoreVersion | undefined> => {
  const url = `https://play.google.com/store/apps/details?id=${bundleIdentifier}&hl=en`;
  const version = /\[\[\["(\d+(?:\.\d+)+)"\]\]/.exec(await read(url))?.[1];
  return version ? { version, url } : undefined;
};

const LAST_ANSWER = 'store-version';

/**
 * The latest version in the phone's store, which is asked once a day and not while the first screen loads. Rejects or
 * returns undefined when it can't be found.
 */
export const findStoreVersion = async (): Promise<StoreVersion | undefined> => {
  const last = JSON.parse(serviceStorage.getString(LAST_ANSWER) ?? '{}');
  if (last.askedAt && isTodayInBelgium(last.askedAt)) return last.found;
  await untilIdle();
  const found = await (Platform.OS === 'ios' ? askAppStore() : askPlayStore());
  serviceStorage.set(LAST_ANSWER, JSON.stringify({ askedAt: Date.now(), found }));
  return found;
};
