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

const KEY = 'store-version';

interface Answer {
  askedAt: number;
  found: StoreVersion;
}

/** The answer of today, if there is one. */
const readAnswer = () => {
  try {
    const { askedAt, found } = JSON.parse(serviceStorage.getString(KEY) ?? '{}') as Partial<Answer>;
    return askedAt && isTodayInBelgium(askedAt) ? found : undefined;
  } catch {
    return undefined;
  }
};

/**
 * The latest version in the phone's store, which is asked once a day, after the first screen. Rejects or returns
 * undefined when it can't be found; the next start then asks again.
 */
export const findStoreVersion = async (): Promise<StoreVersion | undefined> => {
  const known = readAnswer();
  if (known) return known;
  await untilIdle();
  const found = await (Platform.OS === 'ios' ? askAppStore() : askPlayStore());
  if (found) serviceStorage.set(KEY, JSON.stringify({ askedAt: Date.now(), found } satisfies Answer));
  return found;
};
