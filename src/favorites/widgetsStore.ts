import type { UnknownAction } from '@reduxjs/toolkit';
import type { RootState } from '@/app/store';
import type { Line } from '@/backend/graphqlOperations';

export type WidgetVisualisation = 'LIST' | 'CAROUSEL';

export type WidgetType =
  | 'FAVORITE_STOPS_WIDGET'
  | 'FAVORITE_LINES_WIDGET'
  | 'FAVORITE_LOCATIONS_WIDGET'
  | 'FAVORITE_ROUTES_WIDGET'
  | 'DIGITAL_TRAVEL_WIDGET'
  | 'TICKETS_WIDGET'
  | 'FOLLOW_YOUR_RIDE_WIDGET'
  | 'NEARBY_STOPS_WIDGET';

export interface WidgetConfig {
  id: string;
  type: WidgetType;
  visualisation?: WidgetVisualisation;
  numberOfStops?: number;
  numberOfLines?: number;
  numberOfLocations?: number;
  numberOfRoutes?: number;
  includePassages?: boolean;
}

export interface WidgetsState {
  /** In the order of the home screen. */
  widgets?: WidgetConfig[];
  lastUpdatedAt?: number;
  lastSyncedAt?: number;
  isSyncing: boolean;
  followYourRideWidgetBeacon?: {
    line: Line;
    tripId: string;
    vehicleNumber: string;
    startedAtEpoch: number;
  };
  shouldShowBannerForCurrentSession: boolean;
  shouldShowDigitalTravelWidgetSuggestion: boolean;
  hasSeenDigitalTravelWidgetSuggestion: boolean;
  shouldShowTicketsWidgetSuggestion: boolean;
  hasSeenTicketsWidgetSuggestion: boolean;
  lastWidgetBannerSuggestionResetTimestamp: number;
}

const initialState: WidgetsState = {
  widgets: undefined,
  lastUpdatedAt: undefined,
  lastSyncedAt: undefined,
  isSyncing: false,
  followYourRideWidgetBeacon: undefined,
  shouldShowBannerForCurrentSession: true,
  shouldShowDigitalTravelWidgetSuggestion: false,
  hasSeenDigitalTravelWidgetSuggestion: false,
  shouldShowTicketsWidgetSuggestion: false,
  hasSeenTicketsWidgetSuggestion: false,
  lastWidgetBannerSuggestionResetTimestamp: Date.now(),
};

export const widgetsActions = {
  setLastWidgetBannerSuggestionResetTimestamp: (value: number) =>
    ({ type: 'widgets/SET_LAST_WIDGET_BANNER_SUGGESTION_RESET_TIMESTAMP', value }) as const,
};

type WidgetsAction =
  ReturnType<(typeof widgetsActions)[keyof typeof widgetsActions]> | { readonly type: 'LOG_OUT' };

export const WidgetsReducer = (state = initialState, unknownAction: UnknownAction): WidgetsState => {
  const action = unknownAction as WidgetsAction;
  switch (action.type) {
    case 'widgets/SET_LAST_WIDGET_BANNER_SUGGESTION_RESET_TIMESTAMP':
      return {
        ...state,
        lastWidgetBannerSuggestionResetTimestamp: action.value,
        hasSeenDigitalTravelWidgetSuggestion: false,
        hasSeenTicketsWidgetSuggestion: false,
      };
    case 'LOG_OUT':
      return initialState;
    default:
      return state;
  }
};

export const widgetsSelectors = {
  getLastWidgetBannerSuggestionResetTimestamp: ({ widgets }: RootState) =>
    widgets.lastWidgetBannerSuggestionResetTimestamp,
};
