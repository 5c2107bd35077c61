import { useState } from 'react';
import type { Beacon } from '@/beacons/parseBeacon';
import { useBeaconOf } from '@/beacons/useBeaconOf';
import { useScanning } from '@/beacons/useScanning';

const tripKeyOf = ({ line, journey }: Beacon) => `${line}_${journey}`;

/** The vehicle that the traveller sits in, as long as the phone hears it. */
export const useFollowedVehicle = (vehicleNumber?: string, firstReading?: Beacon) => {
  useScanning('FOLLOW_YOUR_RIDE', Boolean(vehicleNumber));
  const beacon = useBeaconOf(vehicleNumber);
  // Stays when the vehicle is not heard any more: only another trip changes it.
  const [tripKey, setTripKey] = useState(() => firstReading && tripKeyOf(firstReading));
  const heardKey = beacon && tripKeyOf(beacon);
  if (heardKey && heardKey !== tripKey) setTripKey(heardKey);
  return { beacon, tripKey };
};
