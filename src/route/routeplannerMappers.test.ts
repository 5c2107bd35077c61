import type { FavoriteRouteFragmentFragment } from '@/backend/graphqlOperations';
import { setTexts } from '@/utils/translate';
import { en } from '@/utils/texts/en';
import {
  constructRouteInput,
  getSuggestionTypeForString,
  mapFavLocationToRouteplannerLocationItemData,
  mapRouteArrivalToRouteplannerLocationItemData,
  mapRouteAutoSuggest,
  mapRouteDepartureToRouteplannerLocationItemData,
} from './routeplannerMappers';

beforeAll(() => setTexts('en', en));

const coordinate = { lt: 51, ln: 4 };
const location = { latitude: 51, longitude: 4 };

test('suggestions and favorites become places', () => {
  const suggestion = { id: '1', name: 'Library', address: 'Kade 1', type: 'ADRES', coordinate } as const;
  expect(mapRouteAutoSuggest(suggestion)).toMatchObject({ title: 'Kade 1', location });
  expect(mapRouteAutoSuggest({ ...suggestion, address: null }).title).toBe('Library');
  expect(mapFavLocationToRouteplannerLocationItemData({ id: '2', name: 'Kade 1', alias: 'Gran' })).toEqual({
    id: '2',
    title: 'Kade 1',
    alias: 'Gran',
    type: 'ADRES',
    isCurrentLocation: false,
    location: undefined,
  });
});

test('the ends of a favorite route, one of them wherever the traveller is', () => {
  const route: FavoriteRouteFragmentFragment = {
    id: 'r',
    departure: { name: 'Here', coordinate: { lt: -1, ln: 4 } },
    arrival: { name: 'Market', type: 'HALTE', coordinate },
  };
  expect(mapRouteDepartureToRouteplannerLocationItemData(route)).toMatchObject({
    id: 'r-departure',
    isCurrentLocation: true,
    type: 'ADRES',
  });
  expect(mapRouteArrivalToRouteplannerLocationItemData(route)).toEqual({
    id: 'r-arrival',
    title: 'Market',
    isCurrentLocation: false,
    type: 'HALTE',
    location,
  });
});

test.each([
  [undefined, undefined],
  ['', undefined],
  ['SCHOOL', 'SCHOOL'],
  ['adres', 'ADRES'],
  ['halte', 'HALTE'],
  ['home', 'HOME'],
  ['school', undefined],
])('the stored kind of place %s is read as %s', (stored, type) =>
  expect(getSuggestionTypeForString(stored)).toBe(type),
);

test('what a search was for, from the fields it was made with', () => {
  const options = { transports: ['BUS' as const], transfers: 2, maxWalkDistance: 500 };
  const chosen = { id: 'm', title: 'Market', type: 'home' as 'HOME', isCurrentLocation: false };
  const arrival = { isCurrentLocation: false, textValue: 'Market', routeplannerLocationItemData: chosen };
  expect(constructRouteInput({ isCurrentLocation: true }, arrival, options, location)).toEqual({
    id: expect.any(String),
    ...options,
    departure: { name: 'Current location', coordinate: { lt: -1, ln: -1 }, type: undefined },
    arrival: { name: 'Market', coordinate: { lt: -1, ln: -1 }, type: 'HOME' },
  });
});
