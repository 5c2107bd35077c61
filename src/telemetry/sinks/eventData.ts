import { formatISO } from 'date-fns';
import { systemVersion } from '@/device/facts';
import { getDeviceId } from '@/store/deviceInfo';

export type EventData = Record<string, unknown>;

const context: { uuid?: string } = {};

/** After the first call every event has a "uuid", even if it is undefined. */
export const setEventUser = (userId?: string) => {
  context.uuid = userId;
};

/** Joins nested keys by "-" and converts values to texts; skips null and empty objects. */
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
  // The version of the system; the app's version is sent with the request.
  version: systemVersion,
  ...context,
  ...flattenObject(data),
});
