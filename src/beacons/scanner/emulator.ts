import type { Beacon } from '../parseBeacon';

const vehicle = {
  __typename: 'Beacon',
  vehicleNumber: '2720',
  visibleStop: 303058,
  beaconStop: 303058,
  updateState: 'UPDATING',
  zone: 1,
  block: 1,
  journey: 48,
  line: 3652,
  connectionStrength: -60,
  originalMessage: '',
  decryptedMessage: '',
} as const;

/** Emulators have no Bluetooth, so they always receive the same simulated vehicle. */
export const emulateVehicle = (hear: (beacon: Beacon) => void) => {
  let ticking: ReturnType<typeof setInterval> | undefined;
  const waiting = setTimeout(() => {
    ticking = setInterval(() => {
      const now = Date.now();
      hear({ ...vehicle, timestamp: now, stopChangePerformed: now });
    }, 1000);
  }, 1000);
  return () => {
    clearTimeout(waiting);
    clearInterval(ticking);
  };
};
