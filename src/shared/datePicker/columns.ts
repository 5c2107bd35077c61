import { format as formatHere } from 'date-fns';
import { format } from '@/utils/dateUtils';
import { parse } from '@/utils/parseDate';
import { getLocaleForCurrent, t } from '@/utils/translate';

export type Mode = 'date' | 'datetime';

/** A wheel with its options and the selected index. */
export interface Column {
  name: 'day' | 'month' | 'year' | 'hour' | 'minute';
  options: string[];
  index: number;
}

const FIRST_YEAR = 1900;
const DAYS_AHEAD = 366;
const DAY = 86_400_000;

const count = (length: number, write: (index: number) => string) =>
  Array.from({ length }, (_, index) => write(index));

// Counted between noons in UTC, since days on which the clocks change aren't 24 hours long.
const noonOf = (date: Date) => Date.parse(`${format(date, 'yyyy-MM-dd')}T12:00:00Z`);
const daysBetween = (start: Date, date: Date) => Math.round((noonOf(date) - noonOf(start)) / DAY);
const daysIn = (year: number, month: number) => new Date(Date.UTC(year, month, 0)).getUTCDate();

/** The date and time in the operator's time zone. */
const read = (date: Date) => {
  const [year = 0, month = 1, day = 1, hour = 0, minute = 0] = format(date, 'yyyy M d H m')
    .split(' ')
    .map(Number);
  return { year, month, day, hour, minute };
};

const write = ({ year, month, day, hour, minute }: ReturnType<typeof read>) =>
  parse(`${year}-${month}-${Math.min(day, daysIn(year, month))} ${hour}:${minute}`, 'yyyy-M-d H:m', 0);

/** The number of days in the wheel for a date with time. */
export const daysToOffer = (start: Date, date: Date) => Math.max(DAYS_AHEAD, daysBetween(start, date) + 1);

export const daysFrom = (start: Date, length: number) => {
  const { year, month, day } = read(start);
  const today = daysBetween(start, new Date());
  const locale = getLocaleForCurrent();
  // Formatted in the phone's time zone, which is faster; at noon the day is the same.
  const name = (index: number) =>
    formatHere(new Date(year, month - 1, day + index, 12), 'EEE d MMM', { locale });
  return count(length, index => (index === today ? t('today') : name(index)));
};

const monthName = (month: number) =>
  format(Date.UTC(2000, month, 15), 'LLLL', { locale: getLocaleForCurrent() });

/** The wheels for day, month and year. */
export const dateColumns = (date: Date, lastYear: number): Column[] => {
  const { year, month, day } = read(date);
  return [
    { name: 'day', options: count(daysIn(year, month), index => String(index + 1)), index: day - 1 },
    { name: 'month', options: count(12, monthName), index: month - 1 },
    {
      name: 'year',
      options: count(lastYear - FIRST_YEAR + 1, index => String(FIRST_YEAR + index)),
      index: year - FIRST_YEAR,
    },
  ];
};

const twoDigits = (number: number) => String(number).padStart(2, '0');

export const dateTimeColumns = (date: Date, start: Date, days: string[]): Column[] => {
  const { hour, minute } = read(date);
  return [
    { name: 'day', options: days, index: Math.max(0, daysBetween(start, date)) },
    { name: 'hour', options: count(24, twoDigits), index: hour },
    { name: 'minute', options: count(60, twoDigits), index: minute },
  ];
};

/** The moment after one wheel was turned, in the operator's time zone. */
export const turn = (mode: Mode, date: Date, start: Date, name: Column['name'], index: number) => {
  const now = read(date);
  if (mode === 'datetime' && name === 'day') {
    const { year, month, day } = read(new Date(noonOf(start) + index * DAY));
    return write({ ...now, year, month, day });
  }
  const first = { day: 1, month: 1, year: FIRST_YEAR, hour: 0, minute: 0 }[name];
  const turned = write({ ...now, [name]: first + index });
  // In spring one hour is skipped: turning back to it would return to the hour after it, so the wheel goes one hour
  // further.
  const isStuck = name === 'hour' && index < now.hour && turned.getTime() === date.getTime();
  return isStuck ? write({ ...now, hour: index - 1 }) : turned;
};
