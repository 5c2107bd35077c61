import { createContext, useContext } from 'react';
import type { Stop, StopTimetableFetchReason } from '@/backend/graphqlOperations';
import type { Visualisation } from '@/signs/dateTimeStrings';

export interface Board {
  stop?: Stop | null;
  date: Date;
  dateTimeVisualisation: Visualisation;
  isFetching: boolean;
  hasError: boolean;
  /** The stop is removed, or another one has taken its place. */
  isGone: boolean;
  /** Neither the stop nor its departures are known. */
  isUnknown: boolean;
  showMoreItems: () => void;
  onRefreshPress: (reason: StopTimetableFetchReason) => Promise<void>;
  onChangeTimestamp: (date: Date, mode: Visualisation, reset: boolean) => void;
  showPersonalizeModal: () => void;
  /** The one that has taken the place of this stop, at the same moment. */
  openNewStop: () => void;
}

/** What stands between the departures reads the board here, so that only a new departure draws those anew. */
export const BoardContext = createContext<Board | undefined>(undefined);
BoardContext.displayName = 'BoardContext';

export const useBoard = () => useContext(BoardContext)!;
