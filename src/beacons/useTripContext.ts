import { useNotificationManager } from '@/notifications/useNotificationManager';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { wait } from '@/utils/wait';
import { BLE } from './BLE';
import type { Beacon } from './parseBeacon';
import { startScanning, stopScanning } from './scanning';
import { bluetoothActions, bluetoothSelectors } from './store';

interface Capture {
  fromDebugScreen?: boolean;
  /** In milliseconds; by default as in the developer settings. */
  scanDuration?: number;
}

/** Scans for a while, then returns the vehicles nearby, strongest signal first. */
export const useTripContext = () => {
  const standardDuration = useAppSelector(bluetoothSelectors.getTripContextScanDuration);
  const isDebugging = useAppSelector(bluetoothSelectors.isDebugTripContextEnabled);
  const { presentNotification } = useNotificationManager();
  const dispatch = useAppDispatch();

  const captureTripContext = async ({
    fromDebugScreen = false,
    scanDuration: duration = standardDuration,
  }: Capture = {}): Promise<Beacon[]> => {
    let latest: Beacon[] = [];
    const id = BLE.addBeaconListListener(beacons => {
      latest = beacons;
    });
    void startScanning('TRIP_CONTEXT');
    await wait(duration);
    // Read before the scan ends, which clears the list.
    const found = [...latest].sort((one, other) => other.connectionStrength - one.connectionStrength);
    void stopScanning('TRIP_CONTEXT');
    BLE.removeBeaconListListener(id);

    if (fromDebugScreen || isDebugging) {
      const vehicleNumbers = found.map(({ vehicleNumber }) => vehicleNumber);
      dispatch(bluetoothActions.addDebugTripContextScan({ vehicleNumbers, duration, timestamp: Date.now() }));
      if (!fromDebugScreen) {
        const message = `Vehicle numbers: ${JSON.stringify(vehicleNumbers)} | duration: ${duration}ms`;
        presentNotification({ title: 'Trip context', message });
      }
    }
    return found;
  };
  return { captureTripContext };
};
