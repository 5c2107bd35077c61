import { ENABLE_ANALYTICS } from '@/config/buildConfig';
import * as service from '@/device/analyticsService';
import type { EventData } from './eventData';

/** The service's limit of parameters per event. */
const MAX_PARAMETERS = 25;

let isStarted = false;
let user: string | undefined;

export const init = async () => {
  isStarted = ENABLE_ANALYTICS;
  if (!isStarted) return;
  await service.start();
  // Another account may have signed in while the service was off.
  await service.setUserId(user);
};

/** Called when consent is withdrawn. */
export const stop = () => {
  isStarted = false;
  return service.stop();
};

export const setUserId = async (userId?: string) => {
  user = userId;
  if (isStarted) await service.setUserId(userId);
};

export const cleanParams = (data: EventData): EventData => {
  const entries = Object.entries(data);
  return entries.length <= MAX_PARAMETERS ? data : Object.fromEntries(entries.slice(0, MAX_PARAMETERS));
};

export const captureEvent = async (tag: string, data: EventData) => {
  if (isStarted) await service.logEvent(tag, cleanParams(data));
};
