import { ENABLE_ANALYTICS } from '@/config/buildConfig';
import { collect } from '../services/collect';
import type { EventData } from './eventData';

/** The service takes no more parameters with an event. */
const MOST_PARAMETERS = 25;

let isStarted = false;

export const init = () => {
  isStarted = ENABLE_ANALYTICS;
};

export const setUserId = async (userId?: string) => {
  if (isStarted) await collect('firebase', { call: 'setUserId', userId: userId ?? null });
};

export const cleanParams = (data: EventData): EventData => {
  const entries = Object.entries(data);
  return entries.length <= MOST_PARAMETERS ? data : Object.fromEntries(entries.slice(0, MOST_PARAMETERS));
};

export const captureEvent = async (tag: string, data: EventData) => {
  if (isStarted) await collect('firebase', { call: 'logEvent', name: tag, parameters: cleanParams(data) });
};
