import type * as dateUtils from './dateUtils';
import {
  accessibilityReadHoursMinutesSeconds,
  format,
  getStartOfExploitationDay,
  isAtleastOneHourAgo,
  isTodayInBelgium,
  isTomorrowInBelgium,
  safeParseISO,
} from './dateUtils';
import { parse } from './parseDate';

const at = (text: string) => new Date(text);
const setNow = (text: string) => jest.useFakeTimers({ now: at(text) });
afterEach(() => jest.useRealTimers());

test('writes and reads times of the network, whatever zone the phone is in', () => {
  expect(format(at('2025-06-15T12:05:00Z'), 'HH:mm')).toBe('14:05');
  expect(parse('15/06/2025 14:05', 'dd/MM/yyyy HH:mm', new Date()).toISOString()).toBe(
    '2025-06-15T12:05:00.000Z',
  );
});

test('does so, too, where the script engine knows no time zones', () => {
  jest.spyOn(Intl, 'DateTimeFormat').mockImplementation(() => {
    throw new RangeError('Invalid time zone');
  });
  jest.isolateModules(() => {
    const dates = require('./dateUtils') as typeof dateUtils;
    expect(dates.format('2025-06-15T12:05:00Z', 'HH:mm')).toBe('14:05');
    expect(dates.format('2025-01-15T12:05:00Z', 'HH:mm')).toBe('13:05');
    expect(dates.startOfDayInBelgium('2025-06-15T22:30:00Z').toISOString()).toBe('2025-06-15T22:00:00.000Z');
  });
  jest.restoreAllMocks();
});

test("knows the network's today and tomorrow", () => {
  setNow('2025-06-15T21:00:00Z');
  const halfPastOne = at('2025-06-15T23:30:00Z');
  expect([isTodayInBelgium(halfPastOne), isTomorrowInBelgium(halfPastOne)]).toEqual([false, true]);
});

test.each([
  ['an ordinary day', '2025-01-15T12:00:00Z', '2025-01-15T03:00:00.000Z'],
  ['before its own start', '2025-06-15T00:30:00Z', '2025-06-15T02:00:00.000Z'],
  ['the clocks go forward', '2025-03-30T12:00:00Z', '2025-03-30T02:00:00.000Z'],
  ['the clocks go back', '2025-10-26T12:00:00Z', '2025-10-26T03:00:00.000Z'],
])('the service day starts at four: %s', (_, date, start) => {
  expect(getStartOfExploitationDay(at(date)).toISOString()).toBe(start);
});

test.each([
  ['2025-01-01T11:00:01Z', false],
  ['2025-01-01T11:00:00Z', true],
  ['2025-01-01T12:01:00Z', false],
])('an hour ago at noon: %s is %s', (date, expected) => {
  setNow('2025-01-01T12:00:00Z');
  expect(isAtleastOneHourAgo(date)).toBe(expected);
});

test.each([
  ['2024-05-01T10%3A00%3A00Z', '2024-05-01T10:00:00.000Z'],
  ['2024-05-01T10:00', '2024-05-01T08:00:00.000Z'],
  ['', undefined],
  ['%E0%A4%A', undefined],
  ['tomorrow', undefined],
])('reads the time %j of a link', (text, expected) => {
  expect(safeParseISO(text)?.toISOString()).toBe(expected);
});

test.each([
  [0, 0, -12, '0 seconds'],
  [0, 0, 1, '1 second'],
  [0, 1, 75, '1 minute'],
  [1, 0, 3600, '1 hour and 0 minutes'],
  [2, 1, 7260, '2 hours and 1 minute'],
])('reads %i h %i min (%i s) aloud as %j', (hours, minutes, seconds, text) => {
  expect(accessibilityReadHoursMinutesSeconds(hours, minutes, seconds)).toBe(text);
});
