import type { RidePassage } from '@/backend/graphqlOperations';
import { placesToShow } from './rideOnMap';

const passages = ['1', '2*', '3', '4'].map(
  call =>
    ({
      stop: { id: call[0], coordinate: { lt: Number(call[0]), ln: 0 } },
      isHighlighted: call.includes('*'),
    }) as RidePassage,
);
const vehicle = { latitude: 1.5, longitude: 0 };

test.each([
  ['all stops while the vehicle is unknown', { focusedStopId: '4' }, [1, 2, 3, 4]],
  ['the vehicle and its next stop', { vehicle }, [2, 1.5]],
  ["the traveller's stop too, while it is ahead", { vehicle, focusedStopId: '4' }, [2, 4, 1.5]],
  ["no longer the traveller's stop once it is passed", { vehicle, focusedStopId: '1' }, [2, 1.5]],
])('the map shows %s', (_, sight, latitudes) => {
  expect(placesToShow({ passages, ...sight }).map(({ latitude }) => latitude)).toEqual(latitudes);
});
