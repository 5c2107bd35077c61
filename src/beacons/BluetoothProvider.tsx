import { Suspense, useCallback, useMemo, useState, type PropsWithChildren } from 'react';
import { lazyWithRetry, untilLoaded } from '@/shared/lazyWithRetry';
import { useAfterMap } from '@/shared/startOrder';
import { BluetoothContext, idleScan, type ScanState, type ScanReason } from './BluetoothContext';

// Not needed for the first screens.
const BluetoothScanner = lazyWithRetry(async () => (await import('./BluetoothScanner')).BluetoothScanner);
const loadScanning = () => untilLoaded(() => import('./scanning'));
const startScanning = async (reason: ScanReason) => (await loadScanning()).startScanning(reason);
const stopScanning = async (reason: ScanReason) => (await loadScanning()).stopScanning(reason);

/** Controls the scan and provides the vehicles nearby to all screens. */
export const BluetoothProvider = ({ children }: PropsWithChildren) => {
  const isTime = useAfterMap();
  const [scan, setScan] = useState(idleScan);
  const change = useCallback(
    (changes: Partial<ScanState>) => setScan(known => ({ ...known, ...changes })),
    [],
  );
  const value = useMemo(() => ({ ...scan, startScanning, stopScanning }), [scan]);
  return (
    <BluetoothContext value={value}>
      {children}
      {isTime && (
        <Suspense fallback={null}>
          <BluetoothScanner onChange={change} />
        </Suspense>
      )}
    </BluetoothContext>
  );
};
