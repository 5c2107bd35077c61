import { ENABLE_ANALYTICS, EVENT_HUB_DOMAIN } from '@/config/buildConfig';
import { moveEarlierRecord } from '@/config/earlierRecord';
import { localOrigin } from '@/config/localNetwork';
import { getConfig, getEventHub, type EventHubSettings } from '@/config/remoteConfig';
import { MMKVStorage } from '@/device/storage';
import { isAnalyticsConsentGiven } from '@/store/consents';
import { getState } from '@/store/storeRef';
import { request } from '@/utils/http';
import type { EventData } from './eventData';
import { createSharedAccessToken } from './sharedAccessSignature';

const KEY = '@events_buffer';
const MOVED = '@events_buffer/migration-12072021';
/** The hub refuses requests above one megabyte, which could be reached after a long time offline. */
const MAX_BATCH_SIZE = 500;
/** When the hub can't be reached (an ad blocker, for instance) the oldest events are dropped. */
const MAX_BUFFER_SIZE = 1000;

const readBuffer = (): EventData[] => {
  try {
    const events: unknown = JSON.parse(MMKVStorage.getString(KEY) || '[]');
    return Array.isArray(events) ? events : [];
  } catch (error) {
    console.error(error);
    return [];
  }
};

const storeBuffer = (events: EventData[]) => MMKVStorage.set(KEY, JSON.stringify(events));

const upload = async (events: EventData[], hub: EventHubSettings) => {
  const origin = EVENT_HUB_DOMAIN ? `https://${hub.servicebusNamespace}.${EVENT_HUB_DOMAIN}` : localOrigin();
  const address = `${origin}/${hub.eventhubPath}`;
  await request(`${address}/messages?timeout=60&api-version=2014-01`, {
    method: 'POST',
    headers: {
      'Content-Type': 'application/vnd.microsoft.servicebus.json',
      Authorization: await createSharedAccessToken(address, hub.shareAccessName, hub.shareAccessKey),
    },
    body: JSON.stringify(events.map(event => ({ body: JSON.stringify(event) }))),
    timeout: 60_000,
  });
};

const isDue = (oldest: EventData, interval: number) => {
  const age = Math.trunc((Date.now() - Date.parse(String(oldest.timestamp))) / 1000);
  return !(age < interval);
};

const takeIn = async (event: EventData) => {
  await moveEarlierRecord(KEY, MOVED);
  let events = [...readBuffer(), event].slice(-MAX_BUFFER_SIZE);
  storeBuffer(events);
  const hub = getEventHub(getConfig());
  if (!isDue(events[0]!, hub.interval)) return;
  try {
    // Checked for each event: consent may have been withdrawn while the one before was being sent.
    while (events.length && isAnalyticsConsentGiven(getState())) {
      await upload(events.slice(0, MAX_BATCH_SIZE), hub);
      events = events.slice(MAX_BATCH_SIZE);
      storeBuffer(events);
    }
  } catch (error) {
    console.error('Something went wrong while logging events to azure', error);
  }
};

let latest: Promise<void> = Promise.resolve();

/**
 * Stores the event, and sends all stored ones once the oldest is old enough. Calls run one after another, so that no
 * event is lost or sent twice.
 */
export const captureEvent = async (tag: string, data: EventData) => {
  if (!ENABLE_ANALYTICS || !getEventHub(getConfig()).shareAccessKey) return;
  const taken = latest.then(() => takeIn({ ...data, tag }));
  latest = taken.catch(() => undefined);
  await taken;
};
