import { createContext, useContext } from 'react';
import type { Line, RidesTimetable } from '@/backend/graphqlOperations';
import type { BannerType } from '../useLiveRide';

interface RidePanelValue {
  rideId?: string;
  /** Undefined if it is cancelled or couldn't be loaded. */
  ride?: RidesTimetable | null;
  isVehicleSeen?: boolean;
  line?: Line | null;
  /** Why the vehicle isn't on the map. */
  bannerType?: BannerType;
  showRecenterButton: boolean;
  /** Scrolls the list and moves the map to the vehicle's next stop. */
  refocus: () => void;
}

/** For the buttons and notices above the panel. */
export const RidePanelContext = createContext<RidePanelValue>({
  showRecenterButton: true,
  refocus: () => {},
});
RidePanelContext.displayName = 'RidePanelContext';

export const useRidePanelContext = () => useContext(RidePanelContext);
