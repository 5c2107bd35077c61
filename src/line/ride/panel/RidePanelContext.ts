import { createContext, useContext } from 'react';
import type { Line, RidesTimetable } from '@/backend/graphqlOperations';
import type { BannerType } from '../useLiveRide';

interface RidePanelValue {
  rideId?: string;
  /** Absent when it could not be loaded, or is cancelled: then nobody boards. */
  ride?: RidesTimetable | null;
  isVehicleSeen?: boolean;
  line?: Line | null;
  /** Why the vehicle is not on the map. */
  bannerType?: BannerType;
  showRecenterButton: boolean;
  /** Brings the vehicle's next stop back into view, in the list and on the map. */
  refocus: () => void;
}

/** For the buttons and notices that float above the panel. */
export const RidePanelContext = createContext<RidePanelValue>({
  showRecenterButton: true,
  refocus: () => {},
});
RidePanelContext.displayName = 'RidePanelContext';

export const useRidePanelContext = () => useContext(RidePanelContext);
