import { createContext } from 'react';
import type { ScanVehiclesParams } from '@/beacons/scanParams';

/** Where the scan opens: in the current stack or in a modal. */
export type ScanPlace = 'stack' | 'modal';

interface FollowYourRideValue {
  /** Opens the scan for vehicles. Without `onSelect` the chosen vehicle's ride opens. */
  onGoToScanVehiclesScreen: (kind: ScanPlace, onSelect?: ScanVehiclesParams['onSelect']) => void;
}

export const FollowYourRideContext = createContext<FollowYourRideValue>({
  onGoToScanVehiclesScreen: () => undefined,
});
