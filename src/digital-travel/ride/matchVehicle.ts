import type { BeaconData } from '@/beacons/beaconInfoCache';
import type { BoardableTrip } from '../DigitalTravelContext';

const isSame = (one?: string | null, other?: string | null) => Boolean(one) && one === other;

/**
 * The first vehicle in range that belongs to one of the rides. While its data is loading, its number is enough; if
 * loading has failed, it can't be confirmed.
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
