import type { BusStep, RouteResult, RouteResultStep, SharedBicycleStep } from '@/backend/graphqlOperations';
import { en } from '@/utils/texts/en';
import { setTexts } from '@/utils/translate';
import {
  getAccessibleBusTramMetroStep,
  getAccessibleDuration,
  getAccessibleSharedTransport,
  getAccessibleStopLabelWithTime,
  getAccessibleTime,
  getIntermediateStops,
  getIntermediateStopsHint,
} from './spokenLabels';
import { getRouteSummaryAccessibilityLabel } from '../summary/spokenSummary';

beforeAll(() => {
  setTexts('en', en);
  jest.useFakeTimers({ now: new Date('2027-06-01T10:00:00Z') });
});
afterAll(() => jest.useRealTimers());

const bus = (line: string, more?: Partial<BusStep>): RouteResultStep => ({
  __typename: 'BusStep',
  type: 'BUS',
  operator: 'RAVELO',
  lineBox: { line },
  ...more,
});
const tram: RouteResultStep = { __typename: 'TramStep', operator: 'QUVA', lineBox: { line: '3' } };
const train = (operator: 'ZERL' | 'GRENS_RAIL'): RouteResultStep => ({
  __typename: 'TrainStep',
  operator,
  lineBox: { line: 'IC' },
});
const walk: RouteResultStep = { __typename: 'WalkingStep', minutes: 12 };

const route: RouteResult = {
  id: 'r',
  departureTimestamp: '2027-06-01T14:05:00+02:00',
  arrivalTimestamp: '2027-06-01T14:50:00+02:00',
  totalMinutes: 45,
  walkingMinutes: 12,
  bikingMinutes: 0,
  routeIsPossible: true,
  steps: [walk, bus('5'), tram],
};

test.each<[string, Partial<RouteResult>, string]>([
  [
    'of today',
    {},
    'Route departing at 14 hours 05 and arriving at 14 hours 50. Duration 45 minutes with 1 transfer. For this route you have to walk for 12 minutes. You will take the bus 5 and quva tram 3 for this route..',
  ],
  [
    'of tomorrow, disrupted',
    { departureTimestamp: '2027-06-02T00:30:00+02:00', routeIsPossible: false, steps: [bus('5')] },
    'Route departing at 0 hour 30 Wednesday 2 June and arriving at 14 hours 50. Duration 45 minutes without any transfers. For this route you have to walk for 12 minutes. You will only take the bus 5 for this route. This route is currently not possible due to a diversion..',
  ],
  [
    'without any figures',
    { walkingMinutes: null, bikingMinutes: null, steps: null },
    'Route departing at 14 hours 05 and arriving at 14 hours 50. Duration 45 minutes without any transfers. You will not be using public transport for this route..',
  ],
  [
    'with trains, and partly cycled',
    { totalMinutes: 125, bikingMinutes: 50, steps: [train('ZERL'), walk, train('GRENS_RAIL'), bus('5')] },
    'Route departing at 14 hours 05 and arriving at 14 hours 50. Duration 2 hours 5 minutes with 2 transfers. For this route you have to walk and cycle for 1 hour 2 minutes. You will take the zerl IC train, train and bus 5 for this route..',
  ],
])('a journey %s', (_, more, label) =>
  expect(getRouteSummaryAccessibilityLabel({ ...route, ...more })).toBe(label),
);

test('times and durations', () => {
  expect(getAccessibleTime('2027-06-01T01:00:00+02:00')).toBe('1 hour 00');
  expect([5, 60, 125].map(getAccessibleDuration)).toEqual(['5 minutes', '1 hour', '2 hours 5 minutes']);
});

const stopOf = (more: object) =>
  bus('5', {
    departureStop: { isServed: true, name: 'Kade', timestamp: '2027-06-01T14:05:00+02:00', ...more } as never,
  });

test.each([
  [{ delayInMins: 0 }, ''],
  [{ delayInMins: null }, ''],
  [{ delayInMins: -1 }, ' The bus will depart 1 minute early.'],
  [{ delayInMins: 3 }, ' The bus is delayed by 3 minutes.'],
  [{ isServed: false }, ' Note: this stop is not served'],
])('the stop where one gets on: %p', (more, rest) =>
  expect(getAccessibleStopLabelWithTime(stopOf(more) as BusStep, 'departure')).toBe(
    `The bus will arrive stop Kade at 14 hours 05.${rest}`,
  ),
);

test('steps', () => {
  expect(getAccessibleBusTramMetroStep({ ...(bus('5') as BusStep), lineDestination: 'Harbour' })).toBe(
    'Take bus 5 Harbour.',
  );
  const shared: SharedBicycleStep = {
    __typename: 'SharedBicycleStep',
    operator: 'HAAS_BIKE',
    distance: 900,
    minutes: 0,
    arrivalName: 'Kade',
    departureTimestamp: '2027-06-01T14:05:00+02:00',
    arrivalTimestamp: '2027-06-01T14:05:00+02:00',
  };
  expect(getAccessibleSharedTransport(shared)).toBe(
    'Take a haas bike shared bike at Start journey at 14 hours 05, bicycle 900 metres (about 1 minutes) and leave the shared bike at Kade at 14 hours 05.',
  );
});

test('the stops between', () => {
  expect(getIntermediateStops(0, 'stop')).toBe('');
  expect(getIntermediateStops(1, 'station')).toBe('There is 1 intermediate station');
  expect(getIntermediateStops(4, 'stop')).toBe('There are 4 intermediate stops');
  expect(getIntermediateStopsHint(1, 'stop', false)).toBe('Double tap to show the stop');
  expect(getIntermediateStopsHint(2, 'station', true)).toBe('Double tap to hide the stations');
});
