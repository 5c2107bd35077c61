import { formatISO } from 'date-fns';
import { systemVersion } from '@/device/facts';
import { getDeviceId } from '@/store/deviceInfo';

export type EventData = Record<string, unknown>;

const context: { uuid?: string } = {};

/** From the first call on every event has the key "uuid", though it may hold nothing. */
export const setEventUser = (userId?: string) => {
  context.uuid = userId;
};

/** Nested keys are joined by "-" and every value becomes a text; null and what has no fields add nothing. */
export const flattenObject = (data: object): Record<string, string> =>
  Object.fromEntries(
    Object.entries(data).flatMap(([key, value]: [string, unknown]) => {
      if (value === null) return [];
      if (typeof value !== 'object') return [[key, String(value)]];
      return Object.entries(flattenObject(value)).map(([child, text]) => [`${key}-${child}`, text]);
    }),
  );

export const buildEventData = (data: object): EventData => ({
  timestamp: formatISO(new Date()),
  deviceId: getDeviceId(),
  // The system's version: the app's travels with the requests.
  version: systemVersion,
  ...context,
  ...flattenObject(data),
});
