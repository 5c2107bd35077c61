import type { Day, Moment } from './types';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;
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

const midnights = new Map<Day, Moment>();

/** The moment at which the day begins in the network's time zone. */
export const midnightOf = (day: Day): Moment => {
  let midnight = midnights.get(day);
  if (midnight === undefined) {
    const utc = Date.parse(`${day}T00:00:00Z`);
    midnight = utc - offsetAt(utc - HOUR);
    midnights.set(day, midnight);
  }
  return midnight;
};

/** The date on the wall at a moment. */
export const calendarDayOf = (moment: Moment): Day =>
  new Date(moment + offsetAt(moment)).toISOString().slice(0, 10);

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
export const timetableMoment = (day: Day, seconds: number): Moment => {
  const noon = Date.parse(`${day}T12:00:00Z`);
  return noon - offsetAt(noon) + (seconds - 43_200) * 1000;
};

export const addDays = (day: Day, count: number): Day =>
  new Date(Date.parse(`${day}T00:00:00Z`) + count * DAY).toISOString().slice(0, 10);

/** Whether the calendar has it: "2027-02-30" only looks like a day. */
export const isDay = (text: string): boolean => !Number.isNaN(Date.parse(text)) && addDays(text, 0) === text;

/** 0 for Sunday to 6 for Saturday. */
export const weekdayOf = (day: Day): number => new Date(`${day}T00:00:00Z`).getUTCDay();

/** "dd/MM/yyyy", as the app reads dates. */
export const writeDay = (day: Day): string => day.split('-').toReversed().join('/');

const offsets = new Map<number, number>();

/** How far the zone is ahead of UTC. It changes on full hours only, so one answer an hour is enough. */
const offsetAt = (moment: Moment): number => {
  const hour = Math.floor(moment / HOUR);
  let offset = offsets.get(hour);
  if (offset === undefined) {
    if (offsets.size > 10_000) offsets.clear();
    const parts = Object.fromEntries(
      zoneClock.formatToParts(hour * HOUR).map(({ type, value }) => [type, Number(value)]),
    );
    const { year = 0, month = 1, day, hour: hours, minute } = parts;
    offset = Date.UTC(year, month - 1, day, hours, minute) - hour * HOUR;
    offsets.set(hour, offset);
  }
  return offset;
};
