import type { UnknownAction } from 'redux';
import type { Transport } from '@/backend/graphqlOperations';
import { createSelector } from '@/store/createSelector';
import { fieldActions } from '@/store/fieldActions';
import type { RootState } from '@/store/state';
import { addNewest, isSamePlace, isSameRoute, isValidRouteplannerLocation, newestFirst } from './recents';
import { ALL_DEFAULT_TRANSPORTS, TRANSFER_STEPS, WALK_DISTANCE_STEPS_V2 } from './routeplannerConstants';
import type { ActiveRoute, RecentRoute, RouteplannerLocation, WalkingSpeed } from './types';

export interface RouteplannerState {
  /** Oldest first, like the places. */
  recentRoutes: RecentRoute[];
  recentSearches: RouteplannerLocation[];
  lastSelectedTab: 'RECENTS' | 'FAVORITES';
  selectedTransportsV2: Transport[];
  selectedTransfersIndex: number;
  /** Only read for the migration to the current distances. */
  selectedWalkingDistanceIndex: number;
  selectedWalkingDistanceIndexV2: number;
  migratedWalkingDistanceIndex: boolean;
  activeRouteV2?: ActiveRoute;
  currentLocationAtRouteActivation?: { type: 'Coordinate'; lt: number; ln: number };
  selectedWalkingSpeed: WalkingSpeed;
}

declare module '@/store/state' {
  interface RootState {
    routeplanner: RouteplannerState;
  }
}

/** The index of "2000" metres. */
const DEFAULT_WALKING_DISTANCE = WALK_DISTANCE_STEPS_V2.length - 2;

const initialState: RouteplannerState = {
  recentRoutes: [],
  recentSearches: [],
  lastSelectedTab: 'RECENTS',
  selectedTransportsV2: ALL_DEFAULT_TRANSPORTS,
  selectedTransfersIndex: TRANSFER_STEPS.length - 1,
  selectedWalkingDistanceIndex: 7,
  selectedWalkingDistanceIndexV2: DEFAULT_WALKING_DISTANCE,
  migratedWalkingDistanceIndex: false,
  activeRouteV2: undefined,
  currentLocationAtRouteActivation: undefined,
  selectedWalkingSpeed: 'normal',
};

const { actions, storeField } = fieldActions<RouteplannerState>()({
  setLastSelectedTab: ['lastSelectedTab', 'LAST_SELECTED_ROUTEPLANNER_TAB'],
  setSelectedTransports: ['selectedTransportsV2', 'SET_SELECTED_TRANSPORTS'],
  setSelectedTransfersIndex: ['selectedTransfersIndex', 'SET_SELECTED_TRANSFERS_INDEX'],
  setSelectedWalkingDistanceIndex: ['selectedWalkingDistanceIndexV2', 'SET_SELECTED_WALKING_DISTANCE_INDEX'],
  setSelectedWalkingSpeed: ['selectedWalkingSpeed', 'SET_SELECTED_WALKING_SPEED'],
  setCurrentLocationAtRouteActivation: [
    'currentLocationAtRouteActivation',
    'SET_CURRENT_LOCATION_AT_ROUTE_ACTIVATION',
  ],
  setActiveRoute: ['activeRouteV2', 'SET_ACTIVE_ROUTE'],
});

export const {
  setLastSelectedTab,
  setSelectedTransports,
  setSelectedTransfersIndex,
  setSelectedWalkingDistanceIndex,
  setSelectedWalkingSpeed,
  setCurrentLocationAtRouteActivation,
  setActiveRoute,
} = actions;

/** Keeps the position at which the route was started. */
export const resetActiveRoute = () => ({ type: 'RESET_ACTIVE_ROUTE' }) as const;
export const clearRecents = () => ({ type: 'CLEAR_ROUTEPLANNER_RECENTS' }) as const;
export const addRecentRoute = (payload: RecentRoute) =>
  ({ type: 'ADD_ROUTEPLANNER_RECENT_ROUTE', payload }) as const;
export const removeRecentRoute = (payload: RecentRoute) =>
  ({ type: 'REMOVE_ROUTEPLANNER_RECENT_ROUTE', payload }) as const;
export const addRecentLocation = (payload: RouteplannerLocation) =>
  ({ type: 'ADD_ROUTEPLANNER_RECENT_LOCATION', payload }) as const;
export const removeRecentLocation = (payload: RouteplannerLocation) =>
  ({ type: 'REMOVE_ROUTEPLANNER_RECENT_LOCATION', payload }) as const;

type RouteplannerAction =
  | ReturnType<
      | typeof resetActiveRoute
      | typeof clearRecents
      | typeof addRecentRoute
      | typeof removeRecentRoute
      | typeof addRecentLocation
      | typeof removeRecentLocation
    >
  | { type: 'BOOT' };

/** Maps the distances of earlier versions to the nearest current ones. */
const WALKING_DISTANCE_MIGRATION = [0, 1, 1, 2, 2, 4, 5, 6, 7];

/** Only once per installation. */
const migrateWalkingDistanceIndex = (state: RouteplannerState): RouteplannerState =>
  state.migratedWalkingDistanceIndex
    ? state
    : {
        ...state,
        selectedWalkingDistanceIndexV2:
          WALKING_DISTANCE_MIGRATION[state.selectedWalkingDistanceIndex] ?? DEFAULT_WALKING_DISTANCE,
        migratedWalkingDistanceIndex: true,
      };

/** Leaves out damaged entries, which would break the lists and the search. */
const mendRecents = (state: RouteplannerState): RouteplannerState => ({
  ...state,
  recentSearches: state.recentSearches.filter(({ id }) => id),
  recentRoutes: state.recentRoutes.filter(
    ({ id, departure, arrival, transports }) => id && departure && arrival && transports,
  ),
});

/** Recent entries, options and the followed route are kept after a sign-out. */
export const RouteplannerReducer = (
  state = initialState,
  unknownAction: UnknownAction,
): RouteplannerState => {
  const action = unknownAction as RouteplannerAction;
  switch (action.type) {
    case 'RESET_ACTIVE_ROUTE':
      return { ...state, activeRouteV2: undefined };
    case 'CLEAR_ROUTEPLANNER_RECENTS':
      return { ...state, recentSearches: [], recentRoutes: [] };
    case 'ADD_ROUTEPLANNER_RECENT_ROUTE':
      return { ...state, recentRoutes: addNewest(state.recentRoutes, action.payload, isSameRoute) };
    case 'REMOVE_ROUTEPLANNER_RECENT_ROUTE':
      return { ...state, recentRoutes: state.recentRoutes.filter(({ id }) => id !== action.payload.id) };
    case 'ADD_ROUTEPLANNER_RECENT_LOCATION':
      return { ...state, recentSearches: addNewest(state.recentSearches, action.payload, isSamePlace) };
    case 'REMOVE_ROUTEPLANNER_RECENT_LOCATION':
      return { ...state, recentSearches: state.recentSearches.filter(({ id }) => id !== action.payload.id) };
    case 'BOOT':
      return migrateWalkingDistanceIndex(mendRecents(state));
    default:
      return storeField(state, unknownAction);
  }
};

export const getRecentRoutes = ({ routeplanner }: RootState) => routeplanner.recentRoutes;
export const getRecentLocationsUnfiltered = ({ routeplanner }: RootState) => routeplanner.recentSearches;
export const getLastSelectedTab = ({ routeplanner }: RootState) => routeplanner.lastSelectedTab;
export const getSelectedTransports = ({ routeplanner }: RootState) => routeplanner.selectedTransportsV2;
export const getActiveRoute = ({ routeplanner }: RootState) => routeplanner.activeRouteV2;
export const getCurrentLocationAtRouteActivation = ({ routeplanner }: RootState) =>
  routeplanner.currentLocationAtRouteActivation;
export const getTransfersIndex = ({ routeplanner }: RootState) => routeplanner.selectedTransfersIndex;
export const getWalkDistanceIndex = ({ routeplanner }: RootState) =>
  routeplanner.selectedWalkingDistanceIndexV2;
export const getWalkingSpeed = ({ routeplanner }: RootState) => routeplanner.selectedWalkingSpeed;

/** For example "5+" gives 5, "+2500" gives 2500. */
const stepNumber = (step = '') => Number.parseInt(step, 10);

export const getTransfers = (state: RootState) => stepNumber(TRANSFER_STEPS[getTransfersIndex(state)]);
/** In metres. */
export const getWalkDistance = (state: RootState) =>
  stepNumber(WALK_DISTANCE_STEPS_V2[getWalkDistanceIndex(state)]);

export const getRecentLocations = createSelector(
  state => [getRecentLocationsUnfiltered(state)],
  locations => newestFirst(locations.filter(isValidRouteplannerLocation), location => location),
);

export type RecentEntry =
  { type: 'LOCATION'; data: RouteplannerLocation } | { type: 'ROUTE'; data: RecentRoute };

export const getRecentLocationsAndRoutes = createSelector(
  state => [getRecentLocationsUnfiltered(state), getRecentRoutes(state)],
  (locations, routes) =>
    newestFirst<RecentEntry>(
      [
        ...locations.map(data => ({ type: 'LOCATION', data }) as const),
        ...routes.map(data => ({ type: 'ROUTE', data }) as const),
      ],
      ({ data }) => data,
    ),
);
