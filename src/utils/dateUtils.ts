import {
  addDays,
  differenceInMinutes,
  endOfDay,
  format as formatDate,
  getHours,
  isSameDay,
  isValid,
  parseISO,
  setHours,
  startOfDay,
  startOfMonth,
  type FormatOptions,
} from 'date-fns';
import { network, networkOffset } from './networkClock';
import { t } from './translate';

/** An instant, or an ISO 8601 text or milliseconds that name one. */
export type Moment = Date | string | number;

/** Results of date-fns carry a time zone; the app uses plain dates. */
const plain = (date: Date) => new Date(date.getTime());

/** Empty for an invalid date, so that one bad record doesn't break its whole screen. */
export const format = (date: Moment, pattern: string, options?: FormatOptions) =>
  isValid(new Date(date)) ? formatDate(date, pattern, { ...options, in: network.in }) : '';

export const startOfDayInBelgium = (date: Moment) => plain(startOfDay(date, network));
export const endOfDayInBelgium = (date: Moment) => plain(endOfDay(date, network));
export const startOfMonthInBelgium = (date: Moment) => plain(startOfMonth(date, network));

export const isSameDayInBelgium = (one: Moment, other: Moment) => isSameDay(one, other, network);
export const isTodayInBelgium = (date: Moment) => isSameDayInBelgium(date, new Date());
export const isTomorrowInBelgium = (date: Moment) =>
  isSameDayInBelgium(date, addDays(new Date(), 1, network));

export const getCurrentHourInBelgium = () => getHours(new Date(), network);

/** The service day begins at 04:00, also on the days on which the clocks change. */
export const getStartOfExploitationDay = (date: Moment) =>
  plain(setHours(startOfDay(date, network), 4, network));

export const isAtleastOneHourAgo = (date: Moment) => differenceInMinutes(new Date(), date) >= 60;

let datePickerOffset: number | undefined;
/** Kept from the first call on, so that an open picker doesn't jump when the clocks change. */
export const getDatePickerOffset = () => {
  datePickerOffset ??= networkOffset(new Date());
  return datePickerOffset;
};

/** For times from links, which may be percent-encoded, truncated or invalid. */
export function safeParseISO(text: string | null | undefined, fallback: Date): Date;
export function safeParseISO(text: string | null | undefined, fallback?: Date): Date | undefined;
export function safeParseISO(text: string | null | undefined, fallback?: Date) {
  if (!text) return fallback;
  try {
    const date = parseISO(decodeURIComponent(text), network);
    return isValid(date) ? plain(date) : fallback;
  } catch {
    return fallback;
  }
}

/** `seconds` is the total duration; `hours` and `minutes` are the same duration, split. */
export const accessibilityReadHoursMinutesSeconds = (hours: number, minutes: number, seconds: number) => {
  if (seconds === 1) return t('acc_time_second');
  if (seconds < 60) return t('acc_time_seconds', { seconds: Math.max(0, seconds) });
  if (hours === 0) return minutes === 1 ? t('acc_time_minute') : t('acc_time_minutes', { minutes });
  if (hours === 1) return minutes === 1 ? t('acc_time_hour_minute') : t('acc_time_hour_minutes', { minutes });
  return minutes === 1
    ? t('acc_time_hours_minute', { hours })
    : t('acc_time_hours_minutes', { hours, minutes });
};
