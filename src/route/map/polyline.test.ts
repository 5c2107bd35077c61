import type { RouteResultStep } from '@/backend/graphqlOperations';
import { openGoogleMapsUrl } from '@/shared/externalApps';
import { decodePolylineToCoords, openStepInMaps } from './polyline';

jest.mock('@/shared/externalApps', () => ({ openGoogleMapsUrl: jest.fn() }));

const PATH = 'BFoz5xJ67i1B1B7PzIhaxL7Y';
const departure = { latitude: 50.10228, longitude: 8.69821 };
const arrival = { latitude: 50.09878, longitude: 8.68752 };

test('reads a path as the published format writes it, with or without heights', () => {
  const path = decodePolylineToCoords(PATH);
  expect(path.coordinates).toEqual([
    departure,
    { latitude: 50.10201, longitude: 8.69567 },
    { latitude: 50.10063, longitude: 8.6915 },
    arrival,
  ]);
  expect(path).toMatchObject({ departure, arrival });
  const withHeights = decodePolylineToCoords('BlBoz5xJ67i1BU1B7PUzIhaUxL7YU');
  expect(withHeights.coordinates).toEqual(path.coordinates);
});

test('a missing path is an error, a broken one ends where it breaks', () => {
  expect(() => decodePolylineToCoords('')).toThrow('polyline is undefined');
  expect(decodePolylineToCoords('BFoz5xJ67i1B!B7P').coordinates).toEqual([departure]);
  expect(decodePolylineToCoords('BF')).toEqual({ coordinates: [] });
});

test.each([
  ['WalkingStep', 'walking'],
  ['SharedScooterStep', 'bicycling'],
])('a %s opens the way for %s', async (__typename, mode) => {
  await openStepInMaps({ __typename, polyline: PATH } as RouteResultStep);
  expect(openGoogleMapsUrl).toHaveBeenLastCalledWith(departure, arrival, mode);
});

test('a step without a path opens nothing', async () => {
  jest.spyOn(console, 'debug').mockImplementation();
  jest.mocked(openGoogleMapsUrl).mockClear();
  await openStepInMaps({ __typename: 'WalkingStep' });
  expect(openGoogleMapsUrl).not.toHaveBeenCalled();
});
