import type { UnknownAction } from 'redux';
import type { Line, Stop } from '@/backend/graphqlOperations';
import { createLogger } from '@/utils/logger';
import { constructSearchResultId, searchTypeGuards } from './searchTypeGuards';

const { isLine, isStop } = searchTypeGuards;
const logger = createLogger('Search migration');

export interface RecentSearchEntry {
  /** The key from `constructSearchResultId`. */
  id: string;
  type: 'Stop' | 'Line';
  timestamp: number;
}

export interface SearchState {
  /** Oldest first. */
  bffRecentStates: RecentSearchEntry[];
  bffLineStates: Record<string, Line>;
  bffStopStates: Record<string, Stop>;
  isIdMigrationDone: boolean;
}

declare module '@/store/state' {
  interface RootState {
    search: SearchState;
  }
}

const initialState: SearchState = {
  bffRecentStates: [],
  bffLineStates: {},
  bffStopStates: {},
  isIdMigrationDone: false,
};

const payloadOf = (data: Stop | Line) => ({
  id: data.id,
  type: isStop(data) ? ('Stop' as const) : ('Line' as const),
  data,
});

export const recentsActions = {
  addToRecents: (record: Stop | Line) => ({ type: 'ADD_RECENT', payload: payloadOf(record) }) as const,
  removeFromRecents: (record: Stop | Line) =>
    ({ type: 'REMOVE_RECENT', payload: payloadOf(record) }) as const,
  removeAllRecents: () => ({ type: 'REMOVE_ALL_RECENTS' }) as const,
  /** Updates the stop or line if it is among the recent searches. */
  updateRecentIfExists: (record: Stop | Line) =>
    ({ type: 'UPDATE_RECENT_IF_EXISTS', payload: record }) as const,
};

type SearchAction = ReturnType<(typeof recentsActions)[keyof typeof recentsActions]> | { type: 'BOOT' };

const keepRecord = (state: SearchState, record: Stop | Line): SearchState => {
  const key = constructSearchResultId(record);
  if (isStop(record)) return { ...state, bffStopStates: { ...state.bffStopStates, [key]: record } };
  if (isLine(record)) return { ...state, bffLineStates: { ...state.bffLineStates, [key]: record } };
  return state;
};

const without = ({ bffRecentStates }: SearchState, record: Stop | Line) => {
  const key = constructSearchResultId(record);
  return bffRecentStates.filter(({ id }) => id !== key);
};

/** Earlier versions stored lines under incomplete keys: these are removed once. */
const doIdMigration = (state: SearchState): SearchState => {
  if (state.isIdMigrationDone) return state;
  try {
    const bffRecentStates = state.bffRecentStates.filter(({ type }) => type !== 'Line');
    return { ...state, isIdMigrationDone: true, bffRecentStates, bffLineStates: {} };
  } catch (error) {
    logger.error('Migration failed!', error);
    return state;
  }
};

export const SmartSearch = (state = initialState, unknownAction: UnknownAction): SearchState => {
  const action = unknownAction as SearchAction;
  switch (action.type) {
    case 'ADD_RECENT': {
      const { type, data } = action.payload;
      const added = { id: constructSearchResultId(data), type, timestamp: Date.now() };
      return { ...keepRecord(state, data), bffRecentStates: [...without(state, data), added] };
    }
    case 'REMOVE_RECENT':
      return { ...state, bffRecentStates: without(state, action.payload.data) };
    case 'REMOVE_ALL_RECENTS':
      return { ...state, bffRecentStates: [], bffLineStates: {}, bffStopStates: {} };
    case 'UPDATE_RECENT_IF_EXISTS': {
      const key = constructSearchResultId(action.payload);
      const copies = isStop(action.payload) ? state.bffStopStates : state.bffLineStates;
      return Object.hasOwn(copies, key) ? keepRecord(state, action.payload) : state;
    }
    case 'BOOT':
      return doIdMigration(state);
    default:
      return state;
  }
};
