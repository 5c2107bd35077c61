import type { UnknownAction } from '@reduxjs/toolkit';
import type { RootState } from '@/app/store';
import type { Transport } from '@/backend/graphqlOperations';

export interface RouteplannerState {
  recentRoutes: unknown[];
  recentSearches: unknown[];
  lastSelectedTab: 'RECENTS' | 'FAVORITES';
  selectedTransportsV2: Transport[];
  selectedTransfersIndex: number;
  /** Only read to carry the choice over to the later table of distances. */
  selectedWalkingDistanceIndex: number;
  selectedWalkingDistanceIndexV2: number;
  migratedWalkingDistanceIndex: boolean;
  activeRouteV2?: unknown;
  currentLocationAtRouteActivation?: { type: 'Coordinate'; lt: number; ln: number };
  selectedWalkingSpeed: 'slow' | 'normal' | 'fast';
}

const initialState: RouteplannerState = {
  recentRoutes: [],
  recentSearches: [],
  lastSelectedTab: 'RECENTS',
  selectedTransportsV2: ['BUS', 'TRAIN', 'TRAM', 'METRO'],
  selectedTransfersIndex: 5,
  selectedWalkingDistanceIndex: 7,
  selectedWalkingDistanceIndexV2: 6,
  migratedWalkingDistanceIndex: false,
  activeRouteV2: undefined,
  currentLocationAtRouteActivation: undefined,
  selectedWalkingSpeed: 'normal',
};

export const RouteplannerReducer = (state = initialState, _action: UnknownAction): RouteplannerState => state;

export const getWalkingSpeed = ({ routeplanner }: RootState) => routeplanner.selectedWalkingSpeed;
