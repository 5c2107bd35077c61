import { useEffect, useState } from 'react';
import { BLE } from './BLE';
import type { Beacon } from './parseBeacon';

const telling = ['visibleStop', 'line', 'journey'] as const;
const tellsTheSame = (one?: Beacon, other?: Beacon) =>
  one === other || (!!one && !!other && telling.every(field => one[field] === other[field]));

/** A frozen beacon sends outdated data, so its vehicle counts as not in range. */
export const findVehicle = (beacons: Beacon[], vehicleNumber: string) =>
  beacons.find(beacon => beacon.vehicleNumber === vehicleNumber && beacon.updateState !== 'FROZEN');

/** The beacon of one vehicle while it is in range. Only renders when its data about the ride changes. */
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
