import type { LanguageCode } from '@/utils/translate';
import { getDeviceBasedLanguage } from '../deviceLanguage';
import type { FeatureToggle, LegacyFeatureToggle } from '../featureToggles';

export type ThemeSetting = 'auto' | 'light' | 'dark';

export interface PreferencesState {
  isAppTourCompleted: boolean;
  currentLanguage: LanguageCode;
  /** Minutes before the departure of the followed route; null means no reminder. */
  departureAlertTime: number | null;
  hasShownActiveRouteModal: boolean;
  hasShownStartStopNotificationExplanation: boolean;
  hasLocationPermission: boolean;
  /** After Android has asked once, a refusal counts as permanent. */
  hasAndroidRequestedLocationPermission: boolean;
  hasLocationAlwaysPermission: boolean;
  hasAndroidRequestedLocationAlwaysPermission: boolean;
  hasNotificationPermission: boolean;
  hasAndroidRequestedNotificationPermission: boolean;
  showWhereIsMyBusIntro: boolean;
  isNotificationPermissionPopupShown: boolean;
  isCustomNotificationPermissionPopupShown: boolean;
  isLocationPermissionPopupShown: boolean;
  isLocationAlwaysPermissionPopupShown: boolean;
  isCustomLocationPermissionPopupShown: boolean;
  isPermissionsBarVisible: boolean;
  featureToggles: Record<string, LegacyFeatureToggle>;
  featureTogglesV2: Record<string, FeatureToggle>;
  /** False shows clock times; true and undefined show minutes. */
  showDeparturesInMinutes?: boolean;
  hasShownRtPickerModal: boolean;
  hasTouchedPermissionBar: boolean;
  hasTouchedCrowdedness: boolean;
  /** The backend chosen by a developer; "L" is the address in `localBackendIP`. */
  backendForFrontendEnv: 'D' | 'A' | 'S' | 'P' | 'L';
  localBackendIP: string;
  hasBluetoothPermission: boolean;
  hasAndroidRequestedBluetoothPermission: boolean;
  isBluetoothPermissionPopupShown: boolean;
  currentProductsTab: 'products' | 'pivex';
  mockLocationFetchFailure: boolean;
  hasSeenTicketHistoryHelp: boolean;
  themeSetting: ThemeSetting;
  areVehicleNumbersVisible: boolean;
  areLastStopsVisible: boolean;
  hasSeenUpdateMessagesForVersions: string[];
  showAnnouncementsPopups: boolean;
  beepOnCheckin: boolean;
  enablePushNotificationForActiveTicket: boolean;
  enableDebugZoomLevelView: boolean;
  hasScheduleExactAlarmPermission: boolean;
  showTranslationKeys: boolean;
  hasAlreadyClosedDigitalTravelTooltipStopScreen: boolean;
  hasAlreadyClosedDigitalTravelTooltipRideScreen: boolean;
  nrOfDigitalTravelBannerDismisses: number;
  /** In milliseconds, like every timestamp here. */
  digitalTravelBannerDismissedTimestamp?: number;
  hasDismissedDigitalTravelTips: boolean;
  latestAppRatingTimestamp: number;
  hasSeenHomeScreenFeedbackRequest: boolean;
  showDistanceCircles: boolean;
  latestWidgetTrackEvent: number;
  isLocationEnabled: boolean;
}

declare module '../state' {
  interface RootState {
    preferences: PreferencesState;
  }
}

export const initialPreferences: PreferencesState = {
  isAppTourCompleted: false,
  currentLanguage: getDeviceBasedLanguage(),
  departureAlertTime: 10,
  hasShownActiveRouteModal: false,
  hasShownStartStopNotificationExplanation: false,
  hasLocationPermission: false,
  hasAndroidRequestedLocationPermission: false,
  hasLocationAlwaysPermission: false,
  hasAndroidRequestedLocationAlwaysPermission: false,
  hasNotificationPermission: false,
  hasAndroidRequestedNotificationPermission: false,
  showWhereIsMyBusIntro: true,
  isNotificationPermissionPopupShown: false,
  isCustomNotificationPermissionPopupShown: false,
  isLocationPermissionPopupShown: false,
  isLocationAlwaysPermissionPopupShown: false,
  isCustomLocationPermissionPopupShown: false,
  isPermissionsBarVisible: true,
  featureToggles: {},
  featureTogglesV2: {},
  showDeparturesInMinutes: undefined,
  hasShownRtPickerModal: false,
  hasTouchedPermissionBar: false,
  hasTouchedCrowdedness: false,
  backendForFrontendEnv: 'P',
  localBackendIP: '',
  hasBluetoothPermission: false,
  hasAndroidRequestedBluetoothPermission: false,
  isBluetoothPermissionPopupShown: false,
  currentProductsTab: 'products',
  mockLocationFetchFailure: false,
  hasSeenTicketHistoryHelp: false,
  themeSetting: 'auto',
  areVehicleNumbersVisible: false,
  areLastStopsVisible: false,
  hasSeenUpdateMessagesForVersions: [],
  showAnnouncementsPopups: true,
  beepOnCheckin: true,
  enablePushNotificationForActiveTicket: true,
  enableDebugZoomLevelView: false,
  hasScheduleExactAlarmPermission: false,
  showTranslationKeys: false,
  hasAlreadyClosedDigitalTravelTooltipStopScreen: false,
  hasAlreadyClosedDigitalTravelTooltipRideScreen: false,
  nrOfDigitalTravelBannerDismisses: 0,
  digitalTravelBannerDismissedTimestamp: undefined,
  hasDismissedDigitalTravelTips: false,
  latestAppRatingTimestamp: Date.now(),
  hasSeenHomeScreenFeedbackRequest: false,
  showDistanceCircles: true,
  latestWidgetTrackEvent: 0,
  isLocationEnabled: false,
};
