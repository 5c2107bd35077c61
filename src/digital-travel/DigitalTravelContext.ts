import { createContext, useContext } from 'react';
import type { BoardingEventType, BoardingScreen, Line, Stop, StopPassage } from '@/backend/graphqlOperations';

/** A ride that can be boarded. */
export interface BoardableTrip {
  vehicleNumber?: string | null;
  tripId?: string | null;
  line?: Line | null;
}

/** What the screen knows about the boarding. */
export interface DigitalTravelRequest {
  /** "REVISION" corrects the vehicle of the current boarding. */
  boardingType: BoardingEventType;
  boardingScreen: BoardingScreen;
  /** Called at the end, after a successful boarding. */
  onSucces?: () => void;
  /** The departure stop; has priority over the one sent by the vehicle. */
  overrideContext?: { stopId: string };
  /** Only vehicles of this stop's lines are offered. */
  whitelistedStop?: Stop;
  showDepartures?: StopPassage[];
  whitelistedTrips?: BoardableTrip[];
  /** Used for fields that the vehicle doesn't send. */
  fallbackContext?: Omit<BoardableTrip, 'line'>;
}

export interface DigitalTravelValue {
  /** Asks for Bluetooth and its permission if necessary; rejects when the traveller cancels. */
  checkIfBluetoothOk: () => Promise<void>;
  /** Lets the traveller choose among the vehicles nearby. Never rejects, like the next function. */
  travelWithModal: (request: DigitalTravelRequest) => Promise<void>;
  /** Lets the traveller confirm the vehicle of a known ride. */
  travelWithDialog: (request: DigitalTravelRequest) => Promise<void>;
}

const nothing = async () => undefined;

export const DigitalTravelContext = createContext<DigitalTravelValue>({
  checkIfBluetoothOk: nothing,
  travelWithModal: nothing,
  travelWithDialog: nothing,
});
DigitalTravelContext.displayName = 'DigitalTravelContext';

export const useDigitalTravel = () => useContext(DigitalTravelContext);
