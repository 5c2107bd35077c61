import type { PivexCarrier, SubscriptionStatus } from '@/backend/graphqlOperations';
import type { BeaconData, BeaconDataEntry } from '@/beacons/beaconInfoCache';
import { UNKNOWN_LINE_OBJECT } from '@/signs/sampleLines';
import { isInvited } from './activation/isInvited';
import { shownSubscription } from './code/shownSubscription';
import { matchVehicle } from './ride/matchVehicle';
import { filterStopDeparturesForDigitalTravel } from './stop/boardingDepartures';
import { boardingStep } from './widget/boardingStep';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
const now = Date.parse('2027-01-05T08:00:00Z');

describe('the vehicle of a ride', () => {
  const heard = (vehicleNumber: string, entry: Omit<BeaconDataEntry, 'beacon'>) =>
    new Map([[vehicleNumber, { beacon: { vehicleNumber }, ...entry }]]) as BeaconData;
  const told = (tripId?: string) =>
    heard('1', { status: 'SUCCESS', beaconInfo: { vehicleNumber: '1', tripId } });

  test.each([
    ['is known by its ride', told('a'), { tripId: 'a' }, true],
    ['is known by its number', told('b'), { tripId: 'a', vehicleNumber: '1' }, true],
    [
      'is known by its number before it is asked about',
      heard('1', { status: 'LOADING' }),
      { vehicleNumber: '1' },
      true,
    ],
    ['is not known by what both lack', told(), {}, false],
    [
      'cannot be confirmed when nothing was learnt',
      heard('1', { status: 'ERROR' }),
      { vehicleNumber: '1' },
      false,
    ],
  ])('%s', (_, vehicles, trip, isFound) => {
    expect(Boolean(matchVehicle(vehicles, [trip]))).toBe(isFound);
  });
});

test('at a stop the head of the board can be boarded, two minutes ahead, and nothing moves up', () => {
  const departure = (rideId: string, minutes: number, status?: 'CANCELLED' | 'DEPARTED' | 'NOT_SERVED') => ({
    rideId,
    line: UNKNOWN_LINE_OBJECT,
    isLastStop: false,
    planned: { departure: new Date(now + minutes * MINUTE).toISOString() },
    realtimeStatuses: status ? [status] : [],
  });
  const board = [
    departure('gone', -3, 'DEPARTED'),
    departure('cancelled', 0, 'CANCELLED'),
    departure('skipping', 0, 'NOT_SERVED'),
    { ...departure('ends here', 0), isLastStop: true },
    { ...departure('early', 9), realtime: { departure: new Date(now + MINUTE).toISOString() } },
    departure('in two minutes', 2),
    ...[1, 1, 1, 1].map(minutes => departure('here', minutes)),
    departure('eleventh', 1),
  ];
  const left = filterStopDeparturesForDigitalTravel(board, now);
  expect(left?.map(({ rideId }) => rideId)).toEqual(['early', 'here', 'here', 'here', 'here']);
  expect(filterStopDeparturesForDigitalTravel(undefined, now)).toBeUndefined();
});

test('the code stands beside a pass that is valid, on the card that was boarded with', () => {
  const card = (
    internalPivexNumber: string,
    digitalTravelAllowed: boolean,
    ...states: SubscriptionStatus[]
  ) =>
    ({
      internalPivexNumber,
      digitalTravelAllowed,
      subscriptions: states.map(status => ({ id: status, status })),
    }) as PivexCarrier;
  const shown = (...cards: PivexCarrier[]) => shownSubscription(cards, '1')?.id;
  expect(shown(card('2', true, 'ACTIVE'), card('1', true, 'EXPIRED', 'CLOSE_TO_EXPIRY'))).toBe(
    'CLOSE_TO_EXPIRY',
  );
  expect(shown(card('1', false, 'ACTIVE'), card('2', true, 'ACTIVE'))).toBeUndefined();
  expect(shown(card('1', true, 'EXPIRED', 'NOT_PRINTED_YET'))).toBeUndefined();
});

test.each([
  [0, undefined, {}, true],
  [2, 7 * DAY, {}, true],
  [2, 7 * DAY - MINUTE, {}, false],
  [3, 99 * DAY, {}, false],
  [1, -DAY, {}, false],
  [0, undefined, { maxNumberOfDismisses: undefined }, false],
  [1, 99 * DAY, { numberOfDaysBetween: undefined }, false],
])('put away %i times, last %s ms ago, the invitation shows: %#', (count, age, changes, isShown) => {
  const limits = { maxNumberOfDismisses: 3, numberOfDaysBetween: 7, ...changes };
  expect(isInvited({ count, latest: age && now - age }, limits, now)).toBe(isShown);
});

describe('the widget shows the next step', () => {
  const waiting = { loading: true };
  const lost = { loading: false, error: new Error('lost') };
  const cards = (...enabled: boolean[]) => ({
    loading: false,
    data: enabled.map(digitalTravelEnabled => ({ digitalTravelEnabled })),
  });
  const linked = { loading: false, data: { linkedPivexCardNumber: '1' } };
  const unlinked = { loading: false, data: {} };

  test.each([
    ['verify', false, waiting, waiting],
    ['loading', undefined, waiting, linked],
    ['link', true, cards(), linked],
    ['error', true, lost, linked],
    ['error', true, cards(true), lost],
    ['checkIn', true, { ...cards(false, true), loading: true }, linked],
    ['checkIn', undefined, cards(true), { ...linked, error: new Error('stale') }],
    ['activate', true, cards(false), linked],
    ['activate', true, cards(true), unlinked],
  ])('%s', (body, isEmailVerified, list, travelState) => {
    expect(boardingStep({ isEmailVerified, cards: list, travelState })).toBe(body);
  });
});
