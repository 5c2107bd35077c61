import type { Visualisation } from './dateTimeStrings';
import { getAccessibleDateString, getDateString, getPastTimeString, getTimeString } from './dateTimeStrings';

// 00:30 in Brussels, while it is still the day before in UTC.
beforeEach(() => jest.useFakeTimers({ now: Date.parse('2027-01-04T23:30:00Z') }));
afterEach(() => jest.useRealTimers());

test.each<[string, Visualisation | undefined, string, string]>([
  ['2027-01-05T08:05:00+01:00', 'now', 'Now', 'Now'],
  ['2027-01-05T08:05:00+01:00', 'date', 'Today', 'Today'],
  ['2027-01-05T08:05:00+01:00', undefined, 'Today', 'Today'],
  ['2027-01-06T04:00:00+01:00', 'tomorrow', 'Tomorrow', 'Tomorrow'],
  ['2027-01-04T23:00:00+01:00', 'date', '04/01/2027', 'Monday 04 January 2027'],
])('%s chosen as %s reads "%s"', (date, visualisation, text, spoken) => {
  expect(getDateString(date, 'en', visualisation)).toBe(text);
  expect(getAccessibleDateString(date, 'en', visualisation)).toBe(spoken);
});

test('hours have no leading zero', () => expect(getTimeString('2027-01-05T08:05:00+01:00')).toBe('8:05'));

test("yesterday's times have a date", () => {
  expect(getPastTimeString('2027-01-05T00:10:00+01:00')).toBe('00:10');
  expect(getPastTimeString('2027-01-04T22:30:00+01:00')).toBe('22:30 (04/01)');
});
