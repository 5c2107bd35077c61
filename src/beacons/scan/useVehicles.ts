import { useContext, useEffect, useRef, useState } from 'react';
import { useIsFocused } from '@/navigation/useIsFocused';
import { logEvent } from '@/telemetry/analytics';
import { refreshBeaconData, syncBeaconsWithBeaconData, useBeaconData } from '../beaconInfoCache';
import { BluetoothContext } from '../BluetoothContext';
import type { ScanVehiclesParams } from '../scanParams';
import { useScanning } from '../useScanning';
import { listVehicles } from './items';
import { useStopDepartures } from './useStopDepartures';

const REFRESH = 15_000;
/** In milliseconds. Collects the first vehicles, since adding them one by one would make the list jump. */
const FIRST_RESULTS = 1000;

/** The vehicles nearby, while the screen is visible. */
export const useVehicles = ({ stop, showDepartures }: ScanVehiclesParams) => {
  const isFocused = useIsFocused();
  useScanning('SCAN_VEHICLES', isFocused);
  const { beacons, isScanning, isEnabled } = useContext(BluetoothContext);
  const { beaconData, hasError } = useBeaconData();
  const departures = useStopDepartures(stop, showDepartures);

  useEffect(() => syncBeaconsWithBeaconData(beacons), [beacons]);
  useEffect(() => {
    if (!isFocused) return;
    const timer = setInterval(refreshBeaconData, REFRESH);
    return () => clearInterval(timer);
  }, [isFocused]);

  const [hasWaited, setHasWaited] = useState(false);
  useEffect(() => {
    if (!isScanning || hasWaited) return;
    const timer = setTimeout(() => setHasWaited(true), FIRST_RESULTS);
    return () => clearTimeout(timer);
  }, [isScanning, hasWaited]);

  const items = listVehicles(beacons, beaconData, { stop, departures });
  const isFirstTold = useRef(false);
  const hasFound = items.some(({ beacon }) => beacon);
  useEffect(() => {
    if (!hasFound || isFirstTold.current) return;
    isFirstTold.current = true;
    void logEvent('SCAN_VEHICLES_FIRST_BEACON_FOUND');
  }, [hasFound]);

  return {
    beacons,
    beaconData,
    hasError,
    isEnabled,
    items,
    isSearching: !hasWaited || (!items.length && !hasError),
  };
};
