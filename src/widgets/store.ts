import type { Line } from '@/backend/graphqlOperations';
import type { Screens } from '@/navigation/routeNames';
import { isSame } from '@/shared/memoised';
import { createSelector } from '@/store/createSelector';
import { isFeatureEnabled } from '@/store/featureToggles';
import type { RootState } from '@/store/state';
import { createLogger } from '@/utils/logger';
import type { UnknownAction } from 'redux';
import type { WidgetConfig } from './widgetTypes';
import { applyChanges } from './applyChanges';
import { fillCounts, parseConfiguration, type Configuration } from './sync/configuration';

export type { WidgetConfig, WidgetType, WidgetVisualisation } from './widgetTypes';

const logger = createLogger('WidgetReducer');

interface FollowedVehicle {
  line: Line;
  tripId: string;
  vehicleNumber: string;
  startedAtEpoch: number;
}

export interface WidgetsState {
  /** In the order of the home screen; undefined until the traveller or the server has set a list. */
  widgets?: WidgetConfig[];
  /** The list before the changes that the account doesn't have yet; undefined if there are none. */
  baseWidgets?: WidgetConfig[];
  /** When the list was last changed on this phone; after a sync, the server's time of the last change. */
  lastUpdatedAt?: number;
  lastSyncedAt?: number;
  isSyncing: boolean;
  followYourRideWidgetBeacon?: FollowedVehicle;
  shouldShowBannerForCurrentSession: boolean;
  shouldShowDigitalTravelWidgetSuggestion: boolean;
  hasSeenDigitalTravelWidgetSuggestion: boolean;
  shouldShowTicketsWidgetSuggestion: boolean;
  hasSeenTicketsWidgetSuggestion: boolean;
  lastWidgetBannerSuggestionResetTimestamp: number;
}

type SettingsParams = { config?: WidgetConfig } | undefined;

declare module '@/navigation/params' {
  interface KnownParams {
    [Screens.FAVORITE_STOPS_WIDGET_SETTINGS]: SettingsParams;
    [Screens.FAVORITE_LINES_WIDGET_SETTINGS]: SettingsParams;
    [Screens.FAVORITE_LOCATIONS_WIDGET_SETTINGS]: SettingsParams;
    [Screens.FAVORITE_ROUTES_WIDGET_SETTINGS]: SettingsParams;
    [Screens.NEARBY_STOPS_WIDGET_SETTINGS]: SettingsParams;
  }
}

declare module '@/store/state' {
  interface RootState {
    widgets: WidgetsState;
  }
}

const initialState: WidgetsState = {
  widgets: undefined,
  baseWidgets: undefined,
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
  createWidget: (config: { config: WidgetConfig; position?: 'first' }) =>
    ({ type: 'widgets/CREATE_WIDGET', config }) as const,
  updateWidget: (config: WidgetConfig) => ({ type: 'widgets/UPDATE_WIDGET', config }) as const,
  deleteWidget: (id: string) => ({ type: 'widgets/REMOVE_WIDGET', id }) as const,
  setWidgets: (widgets: WidgetConfig[]) => ({ type: 'widgets/SET_WIDGETS', widgets }) as const,
  setIsSyncing: (value: boolean) => ({ type: 'widgets/SET_IS_SYNCING', value }) as const,
  setLastSyncedAt: (value: number) => ({ type: 'widgets/SET_LAST_SYNCED_AT', value }) as const,
  setFollowYourRideWidgetBeacon: (value?: Omit<FollowedVehicle, 'startedAtEpoch'>) =>
    ({ type: 'widgets/FOLLOW_YOUR_RIDE_WIDGET_BEACON', value }) as const,
  /** Stores the server's answer, which is JSON. Changes that it doesn't contain are applied to it. */
  applySyncResult: (payload: string, sent?: Configuration) =>
    ({ type: 'widgets/APPLY_SYNC_RESULT', payload, sent }) as const,
  setHasSeenDigitalTravelWidgetSuggestion: (value: boolean) =>
    ({ type: 'widgets/SET_HAS_SEEN_DIGITAL_TRAVEL_WIDGET_SUGGESTION', value }) as const,
  setShouldShowDigitalTravelWidgetSuggestion: (value: boolean) =>
    ({ type: 'widgets/SET_SHOULD_SHOW_DIGITAL_TRAVEL_WIDGET_SUGGESTION', value }) as const,
  setHasSeenTicketsWidgetSuggestion: (value: boolean) =>
    ({ type: 'widgets/SET_HAS_SEEN_TICKETS_WIDGET_SUGGESTION', value }) as const,
  setShouldShowTicketsWidgetSuggestion: (value: boolean) =>
    ({ type: 'widgets/SET_SHOULD_SHOW_TICKETS_WIDGET_SUGGESTION', value }) as const,
  setShouldShowBannerForCurrentSession: (value: boolean) =>
    ({ type: 'widgets/SET_SHOULD_SHOW_BANNER_FOR_CURRENT_SESSION', value }) as const,
  setLastWidgetBannerSuggestionResetTimestamp: (value: number) =>
    ({ type: 'widgets/SET_LAST_WIDGET_BANNER_SUGGESTION_RESET_TIMESTAMP', value }) as const,
};

type WidgetsAction =
  ReturnType<(typeof widgetsActions)[keyof typeof widgetsActions]> | { readonly type: 'BOOT' | 'LOG_OUT' };

/** The new time is always later than the old one, even if that came from a phone whose clock is ahead. */
const changeList = (state: WidgetsState, widgets?: WidgetConfig[]): WidgetsState => ({
  ...state,
  widgets,
  baseWidgets: state.baseWidgets ?? state.widgets ?? [],
  lastUpdatedAt: Math.max(Date.now(), (state.lastUpdatedAt ?? 0) + 1),
});

/** An equal list stays the same array, since a new one would end the dragging of a widget. */
const keepIfSame = (known?: WidgetConfig[], next?: WidgetConfig[]) => (isSame(next, known) ? known : next);

const applyAnswer = (state: WidgetsState, answer: Configuration, sent?: Configuration): WidgetsState => {
  const lastSyncedAt = Date.now();
  // If the account has no list, the local one stays.
  if (!answer.widgets) return { ...state, lastSyncedAt };
  const isAccepted = sent?.widgets && sent.lastUpdatedAt === answer.lastUpdatedAt;
  const base = (isAccepted ? sent.widgets : (state.baseWidgets ?? state.widgets)) ?? [];
  const changed = applyChanges(base, state.widgets ?? base, answer.widgets);
  const widgets = keepIfSame(state.widgets, changed);
  const received = { ...state, ...answer, baseWidgets: undefined, lastSyncedAt };
  return isSame(changed, answer.widgets) ? { ...received, widgets } : changeList(received, widgets);
};

const has = (state: WidgetsState, id: string) => state.widgets?.some(widget => widget.id === id);

export const WidgetsReducer = (state = initialState, unknownAction: UnknownAction): WidgetsState => {
  const action = unknownAction as WidgetsAction;
  switch (action.type) {
    case 'widgets/CREATE_WIDGET': {
      const { config, position } = action.config;
      if (has(state, config.id)) {
        logger.error(`widget already exists - user has already ${config.type}`);
        return state;
      }
      const { widgets = [] } = state;
      return changeList(state, position === 'first' ? [config, ...widgets] : [...widgets, config]);
    }
    case 'widgets/UPDATE_WIDGET': {
      const { id, type } = action.config;
      // A settings screen also dispatches this for a widget that isn't created yet.
      if (!state.widgets?.some(widget => widget.id === id && widget.type === type)) return state;
      return changeList(
        state,
        state.widgets.map(widget => (widget.id === id ? { ...widget, ...action.config } : widget)),
      );
    }
    case 'widgets/SET_WIDGETS':
      return changeList(state, action.widgets);
    case 'widgets/REMOVE_WIDGET':
      return changeList(
        state,
        state.widgets?.filter(({ id }) => id !== action.id),
      );
    case 'widgets/APPLY_SYNC_RESULT':
      try {
        return applyAnswer(state, parseConfiguration(action.payload), action.sent);
      } catch (error) {
        logger.error('The widgets of the server cannot be read', error);
        return state;
      }
    case 'widgets/FOLLOW_YOUR_RIDE_WIDGET_BEACON':
      return {
        ...state,
        followYourRideWidgetBeacon: action.value && { ...action.value, startedAtEpoch: Date.now() },
      };
    case 'widgets/SET_IS_SYNCING':
      return { ...state, isSyncing: action.value };
    case 'widgets/SET_LAST_SYNCED_AT':
      return { ...state, lastSyncedAt: action.value };
    case 'widgets/SET_HAS_SEEN_DIGITAL_TRAVEL_WIDGET_SUGGESTION':
      return { ...state, hasSeenDigitalTravelWidgetSuggestion: action.value };
    case 'widgets/SET_SHOULD_SHOW_DIGITAL_TRAVEL_WIDGET_SUGGESTION':
      return { ...state, shouldShowDigitalTravelWidgetSuggestion: action.value };
    case 'widgets/SET_HAS_SEEN_TICKETS_WIDGET_SUGGESTION':
      return { ...state, hasSeenTicketsWidgetSuggestion: action.value };
    case 'widgets/SET_SHOULD_SHOW_TICKETS_WIDGET_SUGGESTION':
      return { ...state, shouldShowTicketsWidgetSuggestion: action.value };
    case 'widgets/SET_SHOULD_SHOW_BANNER_FOR_CURRENT_SESSION':
      return { ...state, shouldShowBannerForCurrentSession: action.value };
    case 'widgets/SET_LAST_WIDGET_BANNER_SUGGESTION_RESET_TIMESTAMP':
      return {
        ...state,
        lastWidgetBannerSuggestionResetTimestamp: action.value,
        hasSeenDigitalTravelWidgetSuggestion: false,
        hasSeenTicketsWidgetSuggestion: false,
      };
    case 'BOOT':
      return {
        ...state,
        widgets: state.widgets?.map(fillCounts),
        followYourRideWidgetBeacon: undefined,
        shouldShowBannerForCurrentSession: true,
      };
    case 'LOG_OUT':
      return initialState;
    default:
      return state;
  }
};

const field =
  <Name extends keyof WidgetsState>(name: Name) =>
  ({ widgets }: RootState): WidgetsState[Name] =>
    widgets[name];

export const widgetsSelectors = {
  getWidgetState: ({ widgets }: RootState) => widgets,
  /** As stored; the same array until it changes. */
  getWidgetConfigsRaw: field('widgets'),
  /** With the feature toggle for departures applied. */
  getWidgetConfigs: createSelector(
    state => [state.widgets.widgets, isFeatureEnabled('home_widget_passages')(state)],
    (widgets, includePassages) =>
      widgets?.map(widget =>
        widget.type === 'FAVORITE_STOPS_WIDGET' ? { ...widget, includePassages } : widget,
      ),
  ),
  getLastUpdatedAt: field('lastUpdatedAt'),
  getLastSyncedAt: field('lastSyncedAt'),
  getIsSyncing: ({ widgets }: RootState) => Boolean(widgets.isSyncing),
  getFollowYourRideWidgetBeacon: field('followYourRideWidgetBeacon'),
  getHasSeenDigitalTravelWidgetSuggestion: field('hasSeenDigitalTravelWidgetSuggestion'),
  getShouldShowDigitalTravelWidgetSuggestion: field('shouldShowDigitalTravelWidgetSuggestion'),
  getHasSeenTicketsWidgetSuggestion: field('hasSeenTicketsWidgetSuggestion'),
  getShouldShowTicketsWidgetSuggestion: field('shouldShowTicketsWidgetSuggestion'),
  getShouldShowBannerForCurrentSession: field('shouldShowBannerForCurrentSession'),
  getLastWidgetBannerSuggestionResetTimestamp: field('lastWidgetBannerSuggestionResetTimestamp'),
};
