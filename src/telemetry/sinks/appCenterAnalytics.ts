import { ENABLE_ANALYTICS, ENABLE_APPCENTER } from '@/config/buildConfig';
import { postToCollector } from '@/utils/postToCollector';
import type { EventData } from './eventData';

export const captureEvent = async (tag: string, data: EventData) => {
  if (ENABLE_APPCENTER && ENABLE_ANALYTICS) {
    await postToCollector('app-center', { call: 'trackEvent', name: tag, properties: data });
  }
};
