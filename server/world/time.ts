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

/** Boards and timetables ask for the same few days thousands of times. */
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

/** The moment at which the day begins in the network's time zone. */
export const midnightOf = remembered((day: Day): Moment => {
  const utc = Date.parse(`${day}T00:00:00Z`);
  return utc - offsetAt(utc - HOUR);
});

const noonOf = remembered((day: Day): Moment => {
  const utc = Date.parse(`${day}T12:00:00Z`);
  return utc - offsetAt(utc);
});

const dayOfNumber = remembered((number: number): Day => new Date(number * DAY).toISOString().slice(0, 10));

/** As moments travel between computers. */
export const instant = (moment: Moment): string => new Date(moment).toISOString();
export const instantOrNone = (moment?: Moment) => (moment === undefined ? undefined : instant(moment));

/** The date on the wall at a moment. */
export const calendarDayOf = (moment: Moment): Day =>
  dayOfNumber(Math.floor((moment + offsetAt(moment)) / DAY));

export const minutesBetween = (start: Moment, end: Moment): number => Math.round((end - start) / MINUTE);

/** "08:15", as the clocks on the street say. */
export const timeOfDay = (moment: Moment): string =>
  new Date(moment + offsetAt(moment)).toISOString().slice(11, 16);

/** The service day that a moment belongs to: it begins at four in the morning. */
export const serviceDayOf = (moment: Moment): Day => {
  const today = calendarDayOf(moment);
  return moment < startOfServiceDay(today) ? addDays(today, -1) : today;
};

export const startOfServiceDay = (day: Day): Moment => timetableMoment(day, 4 * 3600);

/**
 * The moment of a timetable's time, in seconds after midnight; 90000 is 01:00 of the next day. Counted from noon, so
 * that 08:15 stays 08:15 on the days when the clocks change.
 */
export const timetableMoment = (day: Day, seconds: number): Moment => noonOf(day) + (seconds - 43_200) * 1000;

export const addDays = (day: Day, count: number): Day =>
  new Date(Date.parse(`${day}T00:00:00Z`) + count * DAY).toISOString().slice(0, 10);

/** Whether the calendar has it: "2027-02-30" only looks like a day. */
export const isDay = (text: string): boolean => !Number.isNaN(Date.parse(text)) && addDays(text, 0) === text;

/** 0 for Sunday to 6 for Saturday. */
export const weekdayOf = (day: Day): number => new Date(`${day}T00:00:00Z`).getUTCDay();

/** "dd/MM/yyyy", as the app reads dates. */
export const writeDay = (day: Day): string => day.split('-').toReversed().join('/');

/** How far the zone is ahead of UTC. It changes on full hours only, so one answer an hour is enough. */
const offsetOfHour = remembered((hour: number): number => {
  const parts = Object.fromEntries(
    zoneClock.formatToParts(hour * HOUR).map(({ type, value }) => [type, Number(value)]),
  );
  const { year = 0, month = 1, day, hour: hours, minute } = parts;
  return Date.UTC(year, month - 1, day, hours, minute) - hour * HOUR;
});

const offsetAt = (moment: Moment): number => offsetOfHour(Math.floor(moment / HOUR));
