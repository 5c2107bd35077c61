import { getInitialURL as getOpeningLink } from '@/device/links';
import { preferencesSelectors } from '@/store/preferences';
import { getState } from '@/store/storeRef';
import { isLoginAnswer } from './loginAnswer';
import { avoidDirectDeeplinkOnBoot, getDeeplinkForPath } from './rewrite';
import { stateAt } from './state';

/**
 * The link that started the app. Links to a sheet, and on the first run all links, are passed to the onboarding
 * screen, which opens them when it is done.
 */
export const getInitialURL = async (): Promise<string | undefined> => {
  const link = await getOpeningLink();
  if (!link || isLoginAnswer(link)) return undefined;
  const path = getDeeplinkForPath(link);
  const mustWait = avoidDirectDeeplinkOnBoot(path) || !preferencesSelectors.isAppTourCompleted(getState());
  return mustWait ? `ravelo://main/${encodeURIComponent(path)}` : link;
};

export const rewrite = getDeeplinkForPath;
export const openAt = stateAt;
