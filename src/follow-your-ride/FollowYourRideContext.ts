import { createContext } from 'react';
import type { ScanVehiclesParams } from '@/beacons/scanParams';

/** Where the vehicles show: on top of the present stack, or in a sheet over everything. */
export type ScanPlace = 'stack' | 'modal';

interface FollowYourRideValue {
  /** Lets the traveller find their vehicle. Without `onSelect` its ride opens. */
  onGoToScanVehiclesScreen: (kind: ScanPlace, onSelect?: ScanVehiclesParams['onSelect']) => void;
}

export const FollowYourRideContext = createContext<FollowYourRideValue>({
  onGoToScanVehiclesScreen: () => undefined,
});
