import { TRANSFER_STEPS, WALK_DISTANCE_STEPS_V2 } from '../routeplannerConstants';
import type { RouteplannerLocationItemData } from '../types';
import {
  clear,
  emptyField,
  fill,
  followLocation,
  holdsPlace,
  momentNow,
  refreshMoment,
  stepFor,
} from './fields';

const here: RouteplannerLocationItemData = { id: 'current_location', title: 'Here', isCurrentLocation: true };
const market: RouteplannerLocationItemData = {
  id: 'm',
  title: 'Markt 1, Lindevelde',
  alias: 'Work',
  isCurrentLocation: false,
  location: { latitude: 51, longitude: 4 },
};
const empty = { departure: emptyField, arrival: emptyField };
const fromHere = { departure: { isCurrentLocation: true }, arrival: emptyField };
const fromMarket = fill(empty, 'DEPARTURE', market, true);

test('a field shows the alias and keeps the place; a cleared one keeps nothing', () => {
  expect(fromMarket.departure).toEqual({
    isCurrentLocation: false,
    textValue: 'Work',
    value: market.location,
    routeplannerLocationItemData: market,
  });
  expect(clear(fromMarket, 'DEPARTURE')).toEqual(empty);
  expect(fill(empty, 'DEPARTURE', { ...market, alias: '' }, true).departure.textValue).toBe(market.title);
  // Stored routes use -1, -1 for the current location, which must not be searched for.
  const stored = { ...here, location: { latitude: -1, longitude: -1 } };
  expect(fill(empty, 'ARRIVAL', stored, false).arrival.value).toBeUndefined();
});

test('the traveller is at one end only, unless a route says otherwise', () => {
  expect(fill(fromHere, 'ARRIVAL', here, true)).toEqual({
    departure: emptyField,
    arrival: { isCurrentLocation: true },
  });
  expect(fill(fromHere, 'ARRIVAL', here, false).departure.isCurrentLocation).toBe(true);
  expect(fill(fromMarket, 'ARRIVAL', here, true).departure).toBe(fromMarket.departure);
});

test.each([
  ['found, nothing chosen', empty, true, fromHere],
  ['found, a place chosen', fromMarket, true, fromMarket],
  ['lost at the departure', fromHere, false, empty],
  ['lost at the arrival', { ...fromMarket, arrival: { isCurrentLocation: true } }, false, fromMarket],
  ['lost, but not needed', fromMarket, false, fromMarket],
])('the departure follows the traveller: %s', (_, fields, isReady, expected) => {
  expect(followLocation(fields, isReady)).toEqual(expected);
  expect(holdsPlace(followLocation(fields, isReady).departure)).toBe(holdsPlace(expected.departure));
});

const at = (time: string) => new Date(`2027-01-05T${time}:00Z`);
test.each([
  ['now moves on', momentNow(at('08:00')), '08:01', '08:01'],
  ['a time to come stays', { ...momentNow(at('08:00')), timestamp: at('11:00') }, '09:59', '11:00'],
  ['for two hours', { ...momentNow(at('08:00')), timestamp: at('11:00') }, '10:00', '10:00'],
])('a new place and the time that was chosen: %s', (_, moment, now, expected) => {
  expect(refreshMoment(moment, at(now)).timestamp).toEqual(at(expected));
});

test.each([
  [WALK_DISTANCE_STEPS_V2, 500, '500'],
  [WALK_DISTANCE_STEPS_V2, 2500, '+2500'],
  [WALK_DISTANCE_STEPS_V2, 300, '+2500'],
  [TRANSFER_STEPS, 2, '2'],
  [TRANSFER_STEPS, 5, '5+'],
])('of %j, %d selects %s', (steps, value, expected) => expect(steps[stepFor(steps, value)]).toBe(expected));
