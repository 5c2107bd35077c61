import type { BeaconData, BeaconDataEntry } from '@/beacons/beaconInfoCache';
import { matchVehicle } from './matchVehicle';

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
