import { dateColumns, dateTimeColumns, daysFrom, turn } from './columns';

const at = (text: string) => new Date(text);

test.each([
  ['a later hour', '2027-01-05T09:10:00+01:00', 'hour', 18, '2027-01-05T18:10:00+01:00'],
  ['another day', '2027-01-05T09:10:00+01:00', 'day', 2, '2027-01-07T09:10:00+01:00'],
  [
    'a day beyond the change of the clocks',
    '2027-01-05T09:10:00+01:00',
    'day',
    90,
    '2027-04-05T09:10:00+02:00',
  ],
  ['an hour that the clocks leave out', '2027-03-28T04:30:00+02:00', 'hour', 2, '2027-03-28T03:30:00+02:00'],
  ['the hour before that one', '2027-03-28T03:30:00+02:00', 'hour', 2, '2027-03-28T01:30:00+01:00'],
] as const)('picks %s as a clock in the network shows it', (_, from, name, index, to) => {
  expect(turn('datetime', at(from), at('2027-01-05T00:00:00+01:00'), name, index)).toEqual(at(to));
});

test('keeps to the days of a shorter month', () => {
  const picked = turn('date', at('2000-01-31T12:00:00Z'), at('2000-01-01T00:00:00Z'), 'month', 1);
  expect(picked).toEqual(at('2000-02-29T12:00:00Z'));
  expect(dateColumns(picked, 2027).map(({ options, index }) => [options.length, options[index]])).toEqual([
    [29, '29'],
    [12, 'February'],
    [128, '2000'],
  ]);
});

test('turns the wheels to the given moment', () => {
  const start = at('2027-03-27T23:00:00Z');
  const moment = at('2027-03-30T06:05:00Z');
  const columns = dateTimeColumns(moment, start, daysFrom(start, 9));
  expect(columns.map(({ options, index }) => options[index])).toEqual(['Tue 30 Mar', '08', '05']);
});
