import { Suspense, useCallback, useMemo, useState, type PropsWithChildren } from 'react';
import { lazyWithRetry, untilLoaded } from '@/shared/lazyWithRetry';
import { useSpareTime } from '@/shared/useHeadStart';
import { BluetoothContext, silence, type Air, type ScanReason } from './BluetoothContext';

// The first screens need none of it.
const Radio = lazyWithRetry(async () => (await import('./Radio')).Radio);
const loadScanning = () => untilLoaded(() => import('./scanning'));
const startScanning = async (reason: ScanReason) => (await loadScanning()).startScanning(reason);
const stopScanning = async (reason: ScanReason) => (await loadScanning()).stopScanning(reason);

/** The one owner of the phone's radio: tells every screen which vehicles are around. */
export const BluetoothProvider = ({ children }: PropsWithChildren) => {
  const isTime = useSpareTime();
  const [air, setAir] = useState(silence);
  const change = useCallback((changes: Partial<Air>) => setAir(known => ({ ...known, ...changes })), []);
  const value = useMemo(() => ({ ...air, startScanning, stopScanning }), [air]);
  return (
    <BluetoothContext value={value}>
      {children}
      {isTime && (
        <Suspense fallback={null}>
          <Radio onChange={change} />
        </Suspense>
      )}
    </BluetoothContext>
  );
};
