import type { BeaconData } from '@/beacons/beaconInfoCache';
import type { BoardableTrip } from '../DigitalTravelContext';

const isSame = (one?: string | null, other?: string | null) => Boolean(one) && one === other;

/**
 * The first vehicle around that drives one of the rides. Its number is enough while its own answer is awaited; when that
 * never comes, there is nothing to confirm.
 */
export const matchVehicle = (vehicles: BeaconData, trips: BoardableTrip[]) =>
  [...vehicles.values()].find(
    ({ beacon, status, beaconInfo }) =>
      (status === 'LOADING' || beaconInfo) &&
      trips.some(
        ({ tripId, vehicleNumber }) =>
          isSame(beaconInfo?.tripId, tripId) || isSame(beacon.vehicleNumber, vehicleNumber),
      ),
  );
