import { useEffect } from 'react';
import type { ScanReason } from './BluetoothContext';
import { startScanning, stopScanning } from './scanning';

/** Lets the phone listen for vehicles while the caller wants it to. */
export const useScanning = (reason: ScanReason, isWanted = true) => {
  useEffect(() => {
    if (!isWanted) return;
    void startScanning(reason);
    return () => void stopScanning(reason);
  }, [reason, isWanted]);
};
