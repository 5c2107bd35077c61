import { useState } from 'react';
import type { Beacon } from '@/beacons/parseBeacon';
import { useBeaconOf } from '@/beacons/useBeaconOf';
import { useScanning } from '@/beacons/useScanning';

const tripKeyOf = ({ line, journey }: Beacon) => `${line}_${journey}`;

/** The beacon of the vehicle in which the traveller is, while it is received. */
export const useFollowedVehicle = (vehicleNumber?: string, firstReading?: Beacon) => {
  useScanning('FOLLOW_YOUR_RIDE', Boolean(vehicleNumber));
  const beacon = useBeaconOf(vehicleNumber);
  // Kept when the beacon is lost; only changed by another trip.
  const [tripKey, setTripKey] = useState(() => firstReading && tripKeyOf(firstReading));
  const heardKey = beacon && tripKeyOf(beacon);
  if (heardKey && heardKey !== tripKey) setTripKey(heardKey);
  return { beacon, tripKey };
};
