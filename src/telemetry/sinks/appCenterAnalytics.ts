import { ENABLE_ANALYTICS, ENABLE_APPCENTER } from '@/config/buildConfig';
import { collect } from '@/utils/collect';
import type { EventData } from './eventData';

export const captureEvent = async (tag: string, data: EventData) => {
  if (ENABLE_APPCENTER && ENABLE_ANALYTICS) {
    await collect('app-center', { call: 'trackEvent', name: tag, properties: data });
  }
};
