import type { Stop, StopPassage } from '@/backend/graphqlOperations';
import type { BeaconData } from '../beaconInfoCache';
import type { Beacon } from '../parseBeacon';
import { findAgain, itemOf, listVehicles } from './items';

const heard = ['2101', '2102', '2103', '2104'].map(vehicleNumber => ({ vehicleNumber }) as Beacon);
const known = (vehicleNumber: string, lineId: string) =>
  [
    vehicleNumber,
    { status: 'SUCCESS', beacon: {}, beaconInfo: { vehicleNumber, line: { id: lineId } } },
  ] as const;
const data = new Map<string, unknown>([
  known('2101', '4'),
  known('2102', '7'),
  known('2103', '4'),
  ['2104', { status: 'ERROR' }],
]) as BeaconData;
const stop = { lines: [{ id: '4' }] } as Stop;
const departures = [
  { rideId: 'a', vehicleNumber: '2999' },
  { rideId: 'b', vehicleNumber: '2101' },
  { rideId: 'c' },
] as StopPassage[];

const keys = (...given: Parameters<typeof listVehicles>) => listVehicles(...given).map(({ key }) => key);

it.each([
  ['every vehicle with a ride', {}, ['2101', '2102', '2103']],
  ['at a stop those of its lines', { stop }, ['2101', '2103']],
  ['what is no departure first, then each departure once', { stop, departures }, ['2103', 'a', 'b', 'c']],
])('lists %s', (_, place, expected) => expect(keys(heard, data, place)).toEqual(expected));

it('tells a departure whose vehicle is heard from the others', () =>
  expect(listVehicles(heard, data, { stop, departures }).map(({ beacon }) => Boolean(beacon))).toEqual([
    true,
    false,
    true,
    false,
  ]));

const near = (numbers: string[], known = departures) =>
  listVehicles(
    heard.filter(({ vehicleNumber }) => numbers.includes(vehicleNumber)),
    data,
    { stop, departures: known },
  );
it.each([
  ['comes into range', near([]), near(['2101'])],
  ['falls silent', near(['2101']), near([])],
  ['turns out to be a departure', near(['2101'], []), near(['2101'])],
])('finds what was chosen again when its vehicle %s', (_, before, after) => {
  const pressed = before.find(({ info }) => info.vehicleNumber === '2101')!;
  expect(findAgain(after, itemOf(before, pressed)!)?.key).toBe('b');
});
