import { getInitialURL as getOpeningLink } from '@/device/links';
import { avoidDirectDeeplinkOnBoot, getDeeplinkForPath } from './rewrite';
import { stateAt } from './state';

/** The link that the app starts with. One that opens a sheet passes through the onboarding screen first. */
export const getInitialURL = async (): Promise<string | undefined> => {
  const link = await getOpeningLink();
  if (!link) return undefined;
  const path = getDeeplinkForPath(link);
  return avoidDirectDeeplinkOnBoot(path) ? `ravelo://main/${encodeURIComponent(path)}` : link;
};

export const rewrite = getDeeplinkForPath;
export const openAt = stateAt;
