import { createContext, useContext } from 'react';
import type { Stop, StopPassage } from '@/backend/graphqlOperations';

interface StopPanelValue {
  stop?: Stop | null;
  departures?: StopPassage[];
  isUserLocationCentered?: boolean;
  onPressCenterUserLocation: () => void;
}

/** For the buttons above the panel. */
export const StopPanelContext = createContext<StopPanelValue>({ onPressCenterUserLocation: () => {} });
StopPanelContext.displayName = 'StopPanelContext';

export const useStopPanelContext = () => useContext(StopPanelContext);
