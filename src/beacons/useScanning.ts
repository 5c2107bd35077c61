import { useEffect } from 'react';
import type { ScanReason } from './BluetoothContext';
import { startScanning, stopScanning } from './scanning';

/** Scans for vehicles while `isWanted`. */
export const useScanning = (reason: ScanReason, isWanted = true) => {
  useEffect(() => {
    if (!isWanted) return;
    void startScanning(reason);
    return () => void stopScanning(reason);
  }, [reason, isWanted]);
};
