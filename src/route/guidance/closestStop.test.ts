import type { RouteResultStep } from '@/backend/graphqlOperations';
import { getLocation } from '@/store/location';
import { getClosestStop } from './closestStop';

jest.mock('@/store/location', () => ({ getLocation: jest.fn() }));
const standAt = (latitude: number) =>
  jest.mocked(getLocation).mockResolvedValue({ type: 'UserLocation', latitude, longitude: 4 });

const at = (lt: number) => ({ coordinate: { lt, ln: 4 } });
const steps = [
  { __typename: 'WalkingStep' },
  {
    __typename: 'BusStep',
    departureStop: at(51),
    intermediateStops: [at(51.1), at(51.2)],
    arrivalStop: at(51.3),
  },
  {
    __typename: 'TrainStep',
    departureStation: at(51.3),
    intermediateStations: [at(51.5)],
    arrivalStation: at(52),
  },
] as RouteResultStep[];
const here = { name: 'Here', coordinate: { lt: -1, ln: -1 } };
const journey = { departure: here, arrival: { name: 'Home', ...at(52.2) } };

test.each([
  [51.19, { index: 1, type: 'intermediateStops', intermediateIndex: 1 }],
  [51.3, { index: 1, type: 'arrivalStop' }],
  [51.5, { index: 2, type: 'intermediateStations', intermediateIndex: 0 }],
  [52.3, { index: 3, type: 'arrivalStop' }],
  [50, { index: 3, type: 'departureStop' }],
])('at %s the traveller is at %p', async (latitude, stop) => {
  standAt(latitude);
  expect(await getClosestStop(steps, journey, { lt: 50.1, ln: 4 })).toMatchObject(stop);
});

test('without a position there is no stop', async () => {
  jest.mocked(getLocation).mockRejectedValue(new Error('Location consent not given'));
  expect(await getClosestStop(steps, journey)).toBeUndefined();
});
