import type { UnknownAction } from 'redux';
import type { RootState } from '@/store/state';
import { fieldActions } from '@/store/fieldActions';

/** For developers: the vehicles nearby at a recorded moment. */
export interface TripContextScan {
  /** Strongest signal first. */
  vehicleNumbers: string[];
  duration: number;
  timestamp: number;
}

export interface BluetoothState {
  /** In milliseconds. */
  tripContextScanDuration: number;
  enableBeaconLogging: boolean;
  enableDebugBeacons: boolean;
  enableDebugTripContext: boolean;
  /** Newest first. */
  debugTripContextScans: TripContextScan[];
}

declare module '@/store/state' {
  interface RootState {
    bluetooth: BluetoothState;
  }
}

const initialState: BluetoothState = {
  tripContextScanDuration: 5000,
  enableBeaconLogging: false,
  enableDebugBeacons: false,
  enableDebugTripContext: false,
  debugTripContextScans: [],
};

const { actions, storeField } = fieldActions<BluetoothState>()({
  setTripContextScanDuration: ['tripContextScanDuration', 'bluetooth/SET_TRIP_CONTEXT_SCAN_DURATION'],
  setDebugTripContextEnabled: ['enableDebugTripContext', 'bluetooth/SET_DEBUG_TRIP_CONTEXT_ENABLED'],
  setDebugBeaconsEnabled: ['enableDebugBeacons', 'bluetooth/SET_DEBUG_BEACONS_ENABLED'],
  setBeaconLoggingEnabled: ['enableBeaconLogging', 'bluetooth/SET_BEACON_LOGGING_ENABLED'],
});

export const bluetoothActions = {
  ...actions,
  addDebugTripContextScan: (scan: TripContextScan) =>
    ({ type: 'bluetooth/ADD_DEBUG_TRIP_CONTEXT_SCAN', payload: scan }) as const,
  resetDebugTripContext: () => ({ type: 'bluetooth/RESET_DEBUG_TRIP_CONTEXT' }) as const,
};

type ScanAction = ReturnType<(typeof bluetoothActions)['addDebugTripContextScan' | 'resetDebugTripContext']>;

export const BluetoothReducer = (state = initialState, unknownAction: UnknownAction): BluetoothState => {
  const action = unknownAction as ScanAction;
  switch (action.type) {
    case 'bluetooth/ADD_DEBUG_TRIP_CONTEXT_SCAN':
      return { ...state, debugTripContextScans: [action.payload, ...state.debugTripContextScans] };
    case 'bluetooth/RESET_DEBUG_TRIP_CONTEXT':
      return { ...state, debugTripContextScans: [] };
    default:
      return storeField(state, unknownAction);
  }
};

export const bluetoothSelectors = {
  getTripContextScanDuration: (state: RootState) => state.bluetooth.tripContextScanDuration,
  isBeaconLoggingEnabled: (state: RootState) => state.bluetooth.enableBeaconLogging,
  isDebugTripContextEnabled: (state: RootState) => state.bluetooth.enableDebugTripContext,
  isDebugBluetoothEnabled: (state: RootState) => state.bluetooth.enableDebugBeacons,
  getDebugTripContextScans: (state: RootState) => state.bluetooth.debugTripContextScans,
};
