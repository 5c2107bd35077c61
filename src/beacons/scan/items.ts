import type { BeaconInfo, Stop, StopPassage } from '@/backend/graphqlOperations';
import type { BeaconData } from '../beaconInfoCache';
import { getBeaconInfoFromDeparture } from '../getBeaconInfoFromDeparture';
import type { Beacon } from '../parseBeacon';

/** A vehicle nearby, a departure, or a departure whose vehicle is nearby. */
export interface ListItem {
  key: string;
  beacon?: Beacon;
  info: BeaconInfo;
}

/** Vehicles with known data; if a stop is given, only those that call there. */
const knownVehicles = (beacons: Beacon[], data: BeaconData, stop?: Stop) =>
  beacons.flatMap((beacon): (ListItem & { beacon: Beacon })[] => {
    const info = data.get(beacon.vehicleNumber)?.beaconInfo;
    const isWanted = info && (!stop || stop.lines?.some(({ id }) => id === info.line?.id));
    return isWanted ? [{ key: beacon.vehicleNumber, beacon, info }] : [];
  });

/** First the vehicles that don't belong to a departure, then all departures in order. */
export const listVehicles = (
  beacons: Beacon[],
  data: BeaconData,
  { stop, departures = [] }: { stop?: Stop; departures?: StopPassage[] } = {},
): ListItem[] => {
  const vehicles = knownVehicles(beacons, data, stop);
  const isDeparture = ({ key }: ListItem) => departures.some(({ vehicleNumber }) => vehicleNumber === key);
  return [
    ...vehicles.filter(vehicle => !isDeparture(vehicle)),
    ...departures.map((departure): ListItem => {
      const vehicle = vehicles.find(({ key }) => key === departure.vehicleNumber);
      // The same key with and without a vehicle, so that the selection stays.
      return { info: getBeaconInfoFromDeparture(departure), ...vehicle, key: departure.rideId };
    }),
  ];
};

/** The item of a pressed card. */
export const itemOf = (items: ListItem[], pressed: Omit<ListItem, 'key'>) =>
  items.find(
    ({ beacon, info }) =>
      beacon?.vehicleNumber === pressed.beacon?.vehicleNumber && info.tripId === pressed.info.tripId,
  );

/** Finds the item in a newer list, where its vehicle may now belong to a departure. */
export const findAgain = (items: ListItem[], { key, beacon }: ListItem) =>
  items.find(item => item.key === key) ??
  items.find(item => beacon && item.beacon?.vehicleNumber === beacon.vehicleNumber);
