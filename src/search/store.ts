import type { UnknownAction } from '@reduxjs/toolkit';
import type { Line, Stop } from '@/backend/graphqlOperations';

export interface RecentSearchEntry {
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

const initialState: SearchState = {
  bffRecentStates: [],
  bffLineStates: {},
  bffStopStates: {},
  isIdMigrationDone: false,
};

export const SmartSearch = (state = initialState, _action: UnknownAction): SearchState => state;
