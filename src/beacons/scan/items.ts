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
    ...departures.map(
      (departure): ListItem =>
        vehicles.find(({ key }) => key === departure.vehicleNumber) ?? {
          key: departure.rideId,
          info: getBeaconInfoFromDeparture(departure),
        },
    ),
  ];
};
