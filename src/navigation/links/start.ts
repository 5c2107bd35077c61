import { getInitialURL as getOpeningLink } from '@/device/links';
import { preferencesSelectors } from '@/store/preferences';
import { getState } from '@/store/storeRef';
import { avoidDirectDeeplinkOnBoot, getDeeplinkForPath } from './rewrite';
import { stateAt } from './state';

/**
 * The link that the app starts with. One that opens a sheet passes through the onboarding screen first, and on a first
 * run each does: it waits there for the end of the welcome.
 */
export const getInitialURL = async (): Promise<string | undefined> => {
  const link = await getOpeningLink();
  if (!link) return undefined;
  const path = getDeeplinkForPath(link);
  const mustWait = avoidDirectDeeplinkOnBoot(path) || !preferencesSelectors.isAppTourCompleted(getState());
  return mustWait ? `ravelo://main/${encodeURIComponent(path)}` : link;
};

export const rewrite = getDeeplinkForPath;
export const openAt = stateAt;
