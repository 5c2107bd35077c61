import { phone } from './simulated/phone';
import type { StoreVersion } from './types/storeVersion';

export type { StoreVersion };

/** A page is always the newest one, unless the simulated phone has a store with another. */
export const findStoreVersion = async (): Promise<StoreVersion | undefined> => {
  const { storeVersion } = phone.state;
  return storeVersion ? { version: storeVersion, url: window.location.origin } : undefined;
};
