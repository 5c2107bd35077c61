import { useEffect } from 'react';
import { useAppState } from '@/device/useAppState';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { BLE, useIsBluetoothEnabled, useIsScanning } from './BLE';
import type { ScanState } from './BluetoothContext';
import { resumeWithBluetooth } from './scanning';
import { bluetoothSelectors } from './store';

/** Initialises Bluetooth and reports changes of the scan. */
export const BluetoothScanner = ({ onChange }: { onChange: (change: Partial<ScanState>) => void }) => {
  const isAllowed = useAppSelector(preferencesSelectors.hasBluetoothPermission);
  const isActive = useAppState() === 'active';
  useEffect(() => {
    if (isAllowed && isActive) BLE.initialize();
  }, [isAllowed, isActive]);

  const isLogging = useAppSelector(bluetoothSelectors.isBeaconLoggingEnabled);
  useEffect(() => BLE.setIsLoggingEnabled(isLogging), [isLogging]);

  const isScanning = useIsScanning();
  const isEnabled = useIsBluetoothEnabled();
  useEffect(() => onChange({ isScanning, isEnabled }), [onChange, isScanning, isEnabled]);

  useEffect(() => {
    const id = BLE.addBeaconListListener(beacons => onChange({ beacons }));
    const stopResuming = resumeWithBluetooth();
    return () => {
      stopResuming();
      BLE.removeBeaconListListener(id);
      if (BLE.isScanningNearbyDevices()) BLE.stopScanningNearbyDevices();
    };
  }, [onChange]);
  return null;
};
