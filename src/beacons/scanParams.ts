import type { BeaconInfo, BoardingEventType, Stop, StopPassage } from '@/backend/graphqlOperations';
import type { Screens } from '@/navigation/routeNames';
import type { BeaconData } from './beaconInfoCache';
import type { Beacon } from './parseBeacon';

interface Scan {
  /** All received beacons, including those that aren't shown. */
  allBeacons: Beacon[];
  allBeaconInfo: BeaconData;
}

/** The vehicle that the traveller has chosen. */
export interface VehicleSelection extends Scan {
  /** Undefined for a departure whose vehicle isn't in range. */
  selectedBeacon?: Beacon;
  selectedBeaconInfo: BeaconInfo;
  /** In milliseconds, since the screen was opened. */
  selectionDuration: number;
  boardingType?: BoardingEventType;
}

export type NotFoundSelection = Pick<
  VehicleSelection,
  'selectionDuration' | 'allBeacons' | 'allBeaconInfo' | 'boardingType'
>;

export interface ScanVehiclesParams {
  mode: 'follow_your_ride' | 'digital_travel';
  /** May return a promise; if it rejects, the traveller can choose again. */
  onSelect?: (selection: VehicleSelection) => void | Promise<void>;

  // The following is only used for boarding.
  title?: string;
  onNotFound?: (selection: NotFoundSelection) => void | Promise<void>;
  /** A press only selects a vehicle; a button confirms it. */
  withConfirm?: boolean;
  boardingType?: BoardingEventType;
  /** The departure stop: only vehicles of its lines are listed. */
  stop?: Stop;
  /** Those that can be boarded at that stop; they are refreshed while the traveller is choosing. */
  showDepartures?: StopPassage[];
  /** Called once, with the results after a short time. */
  reportIntermediateBeaconScan?: (scan: Scan & { scanDurationInMs: number }) => void;
}

declare module '@/navigation/params' {
  interface KnownParams {
    [Screens.SCAN_VEHICLES]: ScanVehiclesParams;
  }
  interface RideScreenParams {
    /** The latest reading of the followed vehicle, if known. */
    beacon?: Beacon;
  }
}
