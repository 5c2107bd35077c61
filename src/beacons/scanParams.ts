import type { BeaconInfo, BoardingEventType, Stop, StopPassage } from '@/backend/graphqlOperations';
import type { Screens } from '@/navigation/routeNames';
import type { BeaconData } from './beaconInfoCache';
import type { Beacon } from './parseBeacon';

interface Scan {
  /** Everything that was heard, shown or not. */
  allBeacons: Beacon[];
  allBeaconInfo: BeaconData;
}

/** The vehicle that the traveller sits in or is about to board. */
export interface VehicleSelection extends Scan {
  /** Absent for a departure whose vehicle is not heard. */
  selectedBeacon?: Beacon;
  selectedBeaconInfo: BeaconInfo;
  /** Milliseconds since the screen was opened. */
  selectionDuration: number;
  boardingType?: BoardingEventType;
}

export type NotFoundSelection = Pick<
  VehicleSelection,
  'selectionDuration' | 'allBeacons' | 'allBeaconInfo' | 'boardingType'
>;

type Listed = StopPassage[] | undefined;

export interface ScanVehiclesParams {
  mode: 'follow_your_ride' | 'digital_travel';
  /** May take its time, and may fail: then the traveller can choose again. */
  onSelect?: (selection: VehicleSelection) => void | Promise<void>;

  // The rest is for who boards.
  onNotFound?: (selection: NotFoundSelection) => void | Promise<void>;
  /** A press only marks a vehicle, and a button sends it. */
  withConfirm?: boolean;
  boardingType?: BoardingEventType;
  /** Where the traveller boards: only vehicles of its lines count. */
  stop?: Stop;
  showDepartures?: StopPassage[];
  /** A hook that keeps the departures fresh and leaves out those that nobody can board now. */
  useDepartures?: (stop?: Stop, departures?: StopPassage[]) => Listed;
  /** Told once, early, what has been heard so far. */
  reportIntermediateBeaconScan?: (scan: Scan & { scanDurationInMs: number }) => void;
}

declare module '@/navigation/params' {
  interface KnownParams {
    [Screens.SCAN_VEHICLES]: ScanVehiclesParams;
  }
  interface RideScreenParams {
    /** The latest reading of the followed vehicle, when the opener holds one. */
    beacon?: Beacon;
  }
}
