import type { RealtimeStatus, StopPassage } from '@/backend/graphqlOperations';
import { setStore } from '@/store/storeRef';
import {
  getRideAccessibilityLabel,
  getShortStopAccessibilityLabel,
  getStopAccessibilityLabel,
} from './departureAccessibilityLabels';
import { extrapolateDepartures } from './extrapolateDepartures';
import { getRealtime, getRealtimeText, getTheoreticalDisplayTime } from './departures';

const serverTime = '2027-01-04T14:00:00+01:00';
const at = (clock: string) => `2027-01-04T${clock}+01:00`;
const both = (clock: string) => ({ arrival: at(clock), departure: at(clock) });

const passage = (fields: Partial<StopPassage> = {}): StopPassage => ({
  __typename: 'StopPassage',
  serverTime,
  planned: both('14:05:00'),
  isLastStop: false,
  realtimeStatuses: ['REALTIME'],
  rideId: 'ride',
  ...fields,
});

describe('the waiting time', () => {
  test.each<[string, Partial<StopPassage>, ReturnType<typeof getRealtime>, string]>([
    ['rounds down', { realtime: both('14:00:29') }, { mins: 0 }, 'less than 1 min'],
    ['rounds half a minute up', { realtime: both('14:00:30') }, { mins: 1 }, 'in 1 min'],
    ['is never negative', { realtime: both('13:50:00') }, { mins: 0 }, 'less than 1 min'],
    ['counts hours after rounding', { realtime: both('14:59:30') }, { hours: 1, mins: 0 }, 'in 1 h'],
    ['has hours and minutes', { realtime: both('16:05:00') }, { hours: 2, mins: 5 }, 'in 2 h 5 min'],
    ['follows the timetable without live data', {}, { mins: 5 }, 'in 5 min'],
    [
      'ends at the arrival where the ride ends',
      { isLastStop: true, realtime: { arrival: at('14:03:00'), departure: at('14:10:00') } },
      { mins: 3 },
      'in 3 min',
    ],
    [
      'uses the other time where one is missing',
      { planned: { arrival: at('14:07:00') } },
      { mins: 7 },
      'in 7 min',
    ],
    ['is nothing without any time', { planned: null }, { mins: 0 }, 'less than 1 min'],
  ])('%s', (_, fields, wait, text) => {
    expect(getRealtime(passage(fields))).toEqual(wait);
    expect(getRealtimeText(passage(fields))).toBe(text);
  });

  test('says where the vehicle is, unless the minutes are asked for', () => {
    const here = passage({ realtimeStatuses: ['ATSTOP', 'DEPARTED'] });
    expect(getRealtimeText(here)).toBe('departed');
    expect(getRealtimeText(here, false)).toBe('in 5 min');
  });
});

test.each<[string, Partial<StopPassage>, string]>([
  ['the planned departure', { realtime: both('14:09:00') }, '14:05'],
  ['the arrival where the ride ends', { isLastStop: true, planned: { arrival: at('14:04:00') } }, '14:04'],
  ['nothing without a time', { planned: {} }, ''],
])('a row prints %s', (_, fields, text) => {
  expect(getTheoreticalDisplayTime(passage(fields))).toBe(text);
});

describe('read aloud', () => {
  let areVehicleNumbersVisible = false;
  beforeAll(() =>
    setStore({
      getState: () => ({ preferences: { areVehicleNumbersVisible } }),
      dispatch: () => {},
    } as never),
  );

  const line = { numberPublic: '4', destination: 'Station', description: 'Market', travelType: 'tram' };
  const said = (realtimeStatuses: RealtimeStatus[], fields: Partial<StopPassage> = {}) =>
    getStopAccessibilityLabel(passage({ line: line as StopPassage['line'], realtimeStatuses, ...fields }));
  const intro = 'tram 4 to Station via Market ';
  const base = `${intro} that departs at 14 hour 05`;

  test.each<[string, RealtimeStatus[], Partial<StopPassage>, string]>([
    ['cancelled before not served', ['NOT_SERVED', 'CANCELLED'], {}, `${base} has been cancelled`],
    ['at the stop before departed', ['DEPARTED', 'ATSTOP'], {}, `${base} is now at the stop `],
    [
      'untracked',
      [],
      { occupancy: { id: '1', score: 0.1 } },
      `${intro} is scheduled to depart at 14 hour 05. with plenty of seats available. ` +
        'No tracking information is available for this tram.',
    ],
    [
      'late',
      ['REALTIME', 'LATE'],
      { realtime: both('15:01:00') },
      `${base} is delayed by 56 minutes and will be departing in 1 hours and 1 minute `,
    ],
    [
      'one minute early',
      ['REALTIME', 'EARLY'],
      { realtime: both('14:04:00') },
      `${base} will depart 1 minute early and will be departing in 4 minutes `,
    ],
    [
      'overdue, as it is shown',
      ['REALTIME'],
      { realtime: both('13:58:00') },
      `${base} will be departing in 0 minutes `,
    ],
  ])('%s', (_, statuses, fields, text) => expect(said(statuses, fields)).toBe(text));

  test('the vehicle only for those who want its number', () => {
    areVehicleNumbersVisible = true;
    expect(said(['CANCELLED'])).toContain('4 with vehicle number: unknown to Station');
    areVehicleNumbersVisible = false;
  });

  test('in short', () => {
    expect(getShortStopAccessibilityLabel(passage({ realtime: both('14:01:00') }))).toBe(
      'Line  will be departing in 1 minute',
    );
    expect(getShortStopAccessibilityLabel(passage({ realtimeStatuses: [] }))).toBe(
      'Line  that departs at 14 hour 05',
    );
  });

  test('a stop of a ride, with its badge', () => {
    const call = {
      ...passage({ realtime: both('14:08:00') }),
      __typename: 'RidePassage' as const,
      stop: { name: 'Market' } as never,
      badge: { accessibilityLabel: { en: 'moves soon' } },
      isHighlighted: false,
      visitNr: 1,
    };
    expect(getRideAccessibilityLabel(call)).toBe(
      "In 8 minutes at Market and departs at 14 hour 08' moves soon",
    );
    expect(getRideAccessibilityLabel({ ...call, realtime: null, badge: null })).toBe('Market at 14 hour 05');
    expect(getRideAccessibilityLabel({ ...call, realtimeStatuses: ['CANCELLED'], badge: null })).toBe(
      'Market at 14 hour 05 will not be serviced',
    );
  });
});

test('without news the waiting times go on, and what should have left has left', () => {
  const soon = passage({ realtime: both('14:02:00'), realtimeStatuses: ['REALTIME', 'NOW'] });
  const later = passage({ realtime: both('14:09:00') });
  expect(extrapolateDepartures([soon, later], 0)).toEqual([soon, later]);
  const [gone, coming] = extrapolateDepartures([soon, later], 3);
  expect(gone!.realtimeStatuses).toEqual(['REALTIME', 'DEPARTED']);
  expect([getRealtimeText(coming!), coming!.realtimeStatuses]).toEqual(['in 6 min', ['REALTIME']]);
});
