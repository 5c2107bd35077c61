import type { RootState } from '../state';
import { isFeatureEnabled, isFeatureEnabledLegacy } from '../featureToggles';
import {
  androidSupportsRuntimeBluetoothPermission,
  iosSupportsRuntimeBluetoothPermission,
} from '../platformRules';
import type { PreferencesState } from './state';

const field =
  <Name extends keyof PreferencesState>(name: Name) =>
  (state: RootState): PreferencesState[Name] =>
    state.preferences[name];

/** Where the system has no Bluetooth permission it counts as granted. */
const bluetoothFlag =
  (name: 'hasBluetoothPermission' | 'isBluetoothPermissionPopupShown') => (state: RootState) =>
    androidSupportsRuntimeBluetoothPermission || iosSupportsRuntimeBluetoothPermission
      ? state.preferences[name]
      : true;

export const preferencesSelectors = {
  isAppTourCompleted: field('isAppTourCompleted'),
  isPermissionsBarVisible: field('isPermissionsBarVisible'),
  getCurrentLanguage: field('currentLanguage'),
  getDepartureAlertTime: field('departureAlertTime'),
  hasNotificationPermission: field('hasNotificationPermission'),
  hasAndroidRequestedNotificationPermission: field('hasAndroidRequestedNotificationPermission'),
  hasLocationPermission: field('hasLocationPermission'),
  hasAndroidRequestedLocationPermission: field('hasAndroidRequestedLocationPermission'),
  hasLocationAlwaysPermission: field('hasLocationAlwaysPermission'),
  hasAndroidRequestedLocationAlwaysPermission: field('hasAndroidRequestedLocationAlwaysPermission'),
  hasTouchedPermissionBar: field('hasTouchedPermissionBar'),
  hasTouchedCrowdedness: field('hasTouchedCrowdedness'),
  showWhereIsMyBusIntro: field('showWhereIsMyBusIntro'),
  hasShownStartStopNotificationExplanation: field('hasShownStartStopNotificationExplanation'),
  isNotificationPermissionPopupShown: field('isNotificationPermissionPopupShown'),
  isLocationPermissionPopupShown: field('isLocationPermissionPopupShown'),
  isLocationAlwaysPermissionPopupShown: field('isLocationAlwaysPermissionPopupShown'),
  hasShownRtPickerModal: field('hasShownRtPickerModal'),
  getMockLocationFetchFailure: field('mockLocationFetchFailure'),
  showDeparturesInMinutes: field('showDeparturesInMinutes'),
  hasSeenTicketHistoryHelp: field('hasSeenTicketHistoryHelp'),
  hasAndroidRequestedBluetoothPermission: field('hasAndroidRequestedBluetoothPermission'),
  areVehicleNumbersVisible: field('areVehicleNumbersVisible'),
  areLastStopsVisible: field('areLastStopsVisible'),
  getShowAnnouncementsPopups: field('showAnnouncementsPopups'),
  isBeepOnCheckinEnabled: field('beepOnCheckin'),
  getDigitalTravelBannerDismissedTimestamp: field('digitalTravelBannerDismissedTimestamp'),
  getNrOfDigitalTravelBannerDismisses: field('nrOfDigitalTravelBannerDismisses'),
  getEnableDebugZoomLevelView: field('enableDebugZoomLevelView'),
  hasScheduleExactAlarmPermission: field('hasScheduleExactAlarmPermission'),
  shouldShowTranslationKeys: field('showTranslationKeys'),
  getLatestAppRatingTimestamp: field('latestAppRatingTimestamp'),
  getHasDismissedDigitalTravelTips: field('hasDismissedDigitalTravelTips'),
  getHasSeenHomeScreenFeedbackRequest: field('hasSeenHomeScreenFeedbackRequest'),
  shouldShowDistanceCircles: field('showDistanceCircles'),
  getLatestWidgetTrackEvent: field('latestWidgetTrackEvent'),
  getIsLocationEnabled: field('isLocationEnabled'),
  getLegacyFeatureToggles: field('featureToggles'),
  getFeatureToggles: field('featureTogglesV2'),
  getBackendForFrontendEnv: ({ preferences }: RootState) => preferences.backendForFrontendEnv ?? 'P',
  getLocalBackendIP: ({ preferences }: RootState) => preferences.localBackendIP ?? '',
  getCurrentProductsTab: ({ preferences }: RootState) => preferences.currentProductsTab ?? 'products',
  getCurrentThemeSetting: ({ preferences }: RootState) => preferences.themeSetting ?? 'auto',
  hasBluetoothPermission: bluetoothFlag('hasBluetoothPermission'),
  isBluetoothPermissionPopupShown: bluetoothFlag('isBluetoothPermissionPopupShown'),
  isPushNotificationsEnabledForActiveTickets: ({ preferences }: RootState) =>
    Boolean(preferences.enablePushNotificationForActiveTicket),
  hasAlreadyClosedDigitalTravelTooltipRideScreen: ({ preferences }: RootState) =>
    Boolean(preferences.hasAlreadyClosedDigitalTravelTooltipRideScreen),
  hasAlreadyClosedDigitalTravelTooltipStopScreen: ({ preferences }: RootState) =>
    Boolean(preferences.hasAlreadyClosedDigitalTravelTooltipStopScreen),
  hasSeenUpdateMessageForVersion:
    (version: string) =>
    ({ preferences }: RootState) =>
      preferences.hasSeenUpdateMessagesForVersions.includes(version),
  isFeatureEnabled,
  isFeatureEnabledLegacy,
};
