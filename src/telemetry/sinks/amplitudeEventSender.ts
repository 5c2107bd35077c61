import { AMPLITUDE_ADDRESS, AMPLITUDE_KEY } from '@/config/buildConfig';
import { request } from '@/utils/http';
import type { EventData } from './eventData';

/** Only feedback on crowdedness goes to this service. */
const feedback = ['OCCUPANCY_FEEDBACK', 'PRESS_CROWDEDNESS_STOP_VALID', 'PRESS_CROWDEDNESS_STOP_INVALID'];

export const captureEvent = (type: string, properties: EventData) => {
  if (!AMPLITUDE_KEY || !AMPLITUDE_ADDRESS || !feedback.includes(type)) return;
  const event = {
    user_id: properties.uuid,
    device_id: properties.deviceId,
    app_version: properties.version,
    event_type: type,
    event_properties: properties,
  };
  request(`${AMPLITUDE_ADDRESS}/2/httpapi`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', Accept: '*/*' },
    body: JSON.stringify({ api_key: AMPLITUDE_KEY, events: [event] }),
    timeout: 30_000,
  }).catch(() => undefined);
};
