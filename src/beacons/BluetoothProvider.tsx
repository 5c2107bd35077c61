import { Suspense, useCallback, useMemo, useState, type PropsWithChildren } from 'react';
import { lazyWithRetry, untilLoaded } from '@/shared/lazyWithRetry';
import { useAfterMap } from '@/shared/startOrder';
import { BluetoothContext, idleScan, type ScanState, type ScanReason } from './BluetoothContext';

// The first screens need none of it.
const BluetoothScanner = lazyWithRetry(async () => (await import('./BluetoothScanner')).BluetoothScanner);
const loadScanning = () => untilLoaded(() => import('./scanning'));
const startScanning = async (reason: ScanReason) => (await loadScanning()).startScanning(reason);
const stopScanning = async (reason: ScanReason) => (await loadScanning()).stopScanning(reason);

/** The one owner of the phone's radio: tells every screen which vehicles are around. */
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
