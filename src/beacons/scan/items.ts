import type { BeaconInfo, Stop, StopPassage } from '@/backend/graphqlOperations';
import type { BeaconData } from '../beaconInfoCache';
import { getBeaconInfoFromDeparture } from '../getBeaconInfoFromDeparture';
import type { Beacon } from '../parseBeacon';

/** A vehicle that is heard, a departure, or both in one. */
export interface ListItem {
  key: string;
  beacon?: Beacon;
  info: BeaconInfo;
}

/** Vehicles about which something is known and, at a stop, which call there. */
const knownVehicles = (beacons: Beacon[], data: BeaconData, stop?: Stop) =>
  beacons.flatMap((beacon): (ListItem & { beacon: Beacon })[] => {
    const info = data.get(beacon.vehicleNumber)?.beaconInfo;
    const isWanted = info && (!stop || stop.lines?.some(({ id }) => id === info.line?.id));
    return isWanted ? [{ key: beacon.vehicleNumber, beacon, info }] : [];
  });

/** First the vehicles that are no departure of the stop, as they were heard; then its departures in their order. */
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
      // Its own key, heard or not: what was chosen stays chosen.
      return { info: getBeaconInfoFromDeparture(departure), ...vehicle, key: departure.rideId };
    }),
  ];
};

/** The item behind a card that was pressed. */
export const itemOf = (items: ListItem[], pressed: Omit<ListItem, 'key'>) =>
  items.find(
    ({ beacon, info }) =>
      beacon?.vehicleNumber === pressed.beacon?.vehicleNumber && info.tripId === pressed.info.tripId,
  );

/** An item in a newer list, where its vehicle may have become a departure. */
export const findAgain = (items: ListItem[], { key, beacon }: ListItem) =>
  items.find(item => item.key === key) ??
  items.find(item => beacon && item.beacon?.vehicleNumber === beacon.vehicleNumber);
