import { ENABLE_ANALYTICS } from '@/config/buildConfig';
import * as service from '@/device/analyticsService';
import type { EventData } from './eventData';

/** The service takes no more parameters with an event. */
const MOST_PARAMETERS = 25;

let isStarted = false;
let user: string | undefined;

export const init = async () => {
  isStarted = ENABLE_ANALYTICS;
  if (!isStarted) return;
  await service.start();
  // Somebody else may have signed in while it was off.
  await service.setUserId(user);
};

/** After the consent was withdrawn the service hears nothing more. */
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
  return entries.length <= MOST_PARAMETERS ? data : Object.fromEntries(entries.slice(0, MOST_PARAMETERS));
};

export const captureEvent = async (tag: string, data: EventData) => {
  if (isStarted) await service.logEvent(tag, cleanParams(data));
};
