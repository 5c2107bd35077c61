import type { RouteStepType, TransportOperator } from '@/backend/graphqlOperations';
import { format, isTodayInBelgium } from '@/utils/dateUtils';
import { getLocaleForCurrent, t, type TextKey } from '@/utils/translate';

/** For example "14 hours 05", from ISO 8601. */
export const getAccessibleTime = (time: string) => {
  const hours = Number(format(time, 'H'));
  return `${hours} ${t(hours > 1 ? 'hours' : 'hour')} ${format(time, 'mm')}`;
};

export const getAccessibleTimeWithOptionalDate = (time: string) =>
  isTodayInBelgium(time)
    ? getAccessibleTime(time)
    : `${getAccessibleTime(time)} ${format(time, 'cccc d MMMM', { locale: getLocaleForCurrent() })}`;

export const getAccessibleDuration = (minutes: number) => {
  const inMinutes = (count: number) => `${count} ${t('acc_route_summary_minutes')}`;
  if (minutes < 60) return inMinutes(minutes);
  const hours = Math.floor(minutes / 60);
  const rest = minutes % 60;
  const whole = `${hours} ${t(hours === 1 ? 'hour' : 'hours')}`;
  return rest ? `${whole} ${inMinutes(rest)}` : whole;
};

const vehicles: Partial<Record<string, TextKey>> = {
  BUS: 'acc_route_summary_bus',
  METRO: 'acc_route_summary_metro',
  TRAM: 'acc_route_summary_tram',
  TRAIN: 'acc_route_summary_train',
  SHARED_BICYCLE: 'acc_route_summary_shared_bicycle',
  SHARED_SCOOTER: 'acc_route_summary_shared_scooter',
  BusStep: 'acc_route_summary_bus',
  MetroStep: 'acc_route_summary_metro',
  TramStep: 'acc_route_summary_tram',
  TrainStep: 'acc_route_summary_train',
  SharedBicycleStep: 'acc_route_summary_shared_bicycle',
  SharedScooterStep: 'acc_route_summary_shared_scooter',
};

/** The word for the vehicle of a step, given by its type or its GraphQL type name. */
export const getFormattedTransportType = (kind?: RouteStepType | (string & {}) | null) => {
  const key = vehicles[kind ?? ''];
  return key && t(key);
};

export const getFormattedProvider = (operator?: TransportOperator | null) =>
  (operator ?? '').toLowerCase().replace('_', ' ');

/** Undefined for the app's own operator, which isn't mentioned. */
export const otherProvider = (operator?: TransportOperator | null) =>
  operator === 'RAVELO' ? '' : getFormattedProvider(operator);

/** Removes the double spaces that empty placeholders leave. */
export const tidy = (text: string) => text.replace(/ {2,}/g, ' ').trim();
