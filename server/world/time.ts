import type { Day, Moment } from './types';

export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;
export const ZONE = 'Europe/Brussels';

const zoneClock = new Intl.DateTimeFormat('en-GB', {
  timeZone: ZONE,
  year: 'numeric',
  month: 'numeric',
  day: 'numeric',
  hour: 'numeric',
  minute: 'numeric',
  hourCycle: 'h23',
});

/** Caches the results of a function, since the same days are needed thousands of times. */
export const remembered = <Key, Value>(find: (key: Key) => Value) => {
  const known = new Map<Key, Value>();
  return (key: Key): Value => {
    let value = known.get(key);
    if (value === undefined) {
      if (known.size > 10_000) known.clear();
      known.set(key, (value = find(key)));
    }
    return value;
  };
};

/** The start of the day in the operator's time zone. */
export const midnightOf = remembered((day: Day): Moment => {
  const utc = Date.parse(`${day}T00:00:00Z`);
  return utc - offsetAt(utc - HOUR);
});

const noonOf = remembered((day: Day): Moment => {
  const utc = Date.parse(`${day}T12:00:00Z`);
  return utc - offsetAt(utc);
});

const dayOfNumber = remembered((number: number): Day => new Date(number * DAY).toISOString().slice(0, 10));

/** As ISO 8601. */
export const instant = (moment: Moment): string => new Date(moment).toISOString();
export const instantOrNone = (moment?: Moment) => (moment === undefined ? undefined : instant(moment));

/** The local date. */
export const calendarDayOf = (moment: Moment): Day =>
  dayOfNumber(Math.floor((moment + offsetAt(moment)) / DAY));

export const minutesBetween = (start: Moment, end: Moment): number => Math.round((end - start) / MINUTE);

/** The local time, for example "08:15". */
export const timeOfDay = (moment: Moment): string =>
  new Date(moment + offsetAt(moment)).toISOString().slice(11, 16);

/** The service day begins at 04:00. */
export const serviceDayOf = (moment: Moment): Day => {
  const today = calendarDayOf(moment);
  return moment < startOfServiceDay(today) ? addDays(today, -1) : today;
};

export const startOfServiceDay = (day: Day): Moment => timetableMoment(day, 4 * 3600);

/**
 * Converts a timetable's seconds after midnight; 90000 is 01:00 on the next day. Calculated from noon, so that 08:15
 * stays 08:15 on days on which the clocks change.
 */
export const timetableMoment = (day: Day, seconds: number): Moment => noonOf(day) + (seconds - 43_200) * 1000;

export const addDays = (day: Day, count: number): Day =>
  new Date(Date.parse(`${day}T00:00:00Z`) + count * DAY).toISOString().slice(0, 10);

/** False for dates such as "2027-02-30". */
export const isDay = (text: string): boolean => !Number.isNaN(Date.parse(text)) && addDays(text, 0) === text;

/** 0 for Sunday to 6 for Saturday. */
export const weekdayOf = (day: Day): number => new Date(`${day}T00:00:00Z`).getUTCDay();

/** "dd/MM/yyyy", the app's format. */
export const writeDay = (day: Day): string => day.split('-').toReversed().join('/');

/** Cached per hour, since the offset only changes on full hours. */
const offsetOfHour = remembered((hour: number): number => {
  const parts = Object.fromEntries(
    zoneClock.formatToParts(hour * HOUR).map(({ type, value }) => [type, Number(value)]),
  );
  const { year = 0, month = 1, day, hour: hours, minute } = parts;
  return Date.UTC(year, month - 1, day, hours, minute) - hour * HOUR;
});

const offsetAt = (moment: Moment): number => offsetOfHour(Math.floor(moment / HOUR));
