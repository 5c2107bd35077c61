import { phone } from './simulated/phone';
import type { StoreVersion } from './types/storeVersion';

export type { StoreVersion };

/** A page is always up to date, unless the simulated phone has another version in its store. */
export const findStoreVersion = async (): Promise<StoreVersion | undefined> => {
  const { storeVersion } = phone.state;
  return storeVersion ? { version: storeVersion, url: window.location.origin } : undefined;
};
