import { createContext, useContext } from 'react';
import type { Stop, StopTimetableFetchReason } from '@/backend/graphqlOperations';
import type { Visualisation } from '@/signs/dateTimeStrings';

export interface Board {
  stop?: Stop | null;
  date: Date;
  dateTimeVisualisation: Visualisation;
  isFetching: boolean;
  hasError: boolean;
  /** The stop was removed or replaced. */
  isGone: boolean;
  /** Neither the stop nor its departures could be loaded. */
  isUnknown: boolean;
  showMoreItems: () => void;
  onRefreshPress: (reason: StopTimetableFetchReason) => Promise<void>;
  onChangeTimestamp: (date: Date, mode: Visualisation, reset: boolean) => void;
  showPersonalizeModal: () => void;
  /** Opens the stop that has replaced this one, for the same moment. */
  openNewStop: () => void;
}

/** For the items between the departures. By context, so that the departures don't render when it changes. */
export const BoardContext = createContext<Board | undefined>(undefined);
BoardContext.displayName = 'BoardContext';

export const useBoard = () => useContext(BoardContext)!;
