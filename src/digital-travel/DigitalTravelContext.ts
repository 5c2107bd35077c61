import { createContext, useContext } from 'react';
import type { BoardingEventType, BoardingScreen, Line, Stop, StopPassage } from '@/backend/graphqlOperations';

/** A ride whose vehicle may be boarded. */
export interface BoardableTrip {
  vehicleNumber?: string | null;
  tripId?: string | null;
  line?: Line | null;
}

/** What a screen knows when a traveller wants to board. */
export interface DigitalTravelRequest {
  /** "REVISION" corrects the vehicle of the present boarding. */
  boardingType: BoardingEventType;
  boardingScreen: BoardingScreen;
  /** Called last, once the traveller is on board. */
  onSucces?: () => void;
  /** Where the traveller boards, whatever the vehicle says. */
  overrideContext?: { stopId: string };
  /** Only vehicles of its lines are offered. */
  whitelistedStop?: Stop;
  showDepartures?: StopPassage[];
  whitelistedTrips?: BoardableTrip[];
  /** Stands in for what the vehicle does not tell. */
  fallbackContext?: Omit<BoardableTrip, 'line'>;
}

export interface DigitalTravelValue {
  /** Leads to a phone that hears vehicles; rejects when the traveller turns back on the way. */
  checkIfBluetoothOk: () => Promise<void>;
  /** The traveller chooses among the vehicles around. Like the next one it never rejects. */
  travelWithModal: (request: DigitalTravelRequest) => Promise<void>;
  /** The traveller confirms the vehicle of a known ride. */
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
