import { useEffect, useState } from 'react';
import { BLE } from './BLE';
import type { Beacon } from './parseBeacon';

const telling = ['visibleStop', 'line', 'journey'] as const;
const tellsTheSame = (one?: Beacon, other?: Beacon) =>
  one === other || (!!one && !!other && telling.every(field => one[field] === other[field]));

/** A frozen beacon goes on telling of the past: its vehicle counts as unheard. */
export const findVehicle = (beacons: Beacon[], vehicleNumber: string) =>
  beacons.find(beacon => beacon.vehicleNumber === vehicleNumber && beacon.updateState !== 'FROZEN');

/** One vehicle's beacon while it is heard. Draws again only when the vehicle tells something new about its ride. */
export const useBeaconOf = (vehicleNumber?: string): Beacon | undefined => {
  const [beacon, setBeacon] = useState<Beacon>();
  useEffect(() => {
    if (!vehicleNumber) return;
    const id = BLE.addBeaconListListener(beacons => {
      const latest = findVehicle(beacons, vehicleNumber);
      setBeacon(known => (tellsTheSame(known, latest) ? known : latest));
    });
    return () => {
      BLE.removeBeaconListListener(id);
      setBeacon(undefined);
    };
  }, [vehicleNumber]);
  return beacon;
};
