import { fieldActions } from '../fieldActions';
import type { PreferencesState } from './state';

const fieldsOfPreferences = fieldActions<PreferencesState>();

export const settings = fieldsOfPreferences({
  setAppTourCompleted: ['isAppTourCompleted', 'preferences/SET_APP_TOUR_COMPLETED'],
  setLanguage: ['currentLanguage', 'preferences/SET_CURRENT_LANGUAGE'],
  setDepartureAlertTime: ['departureAlertTime', 'preferences/SET_DEPARTURE_ALERT_TIME'],
  setHasLocationPermission: ['hasLocationPermission', 'preferences/SET_HAS_LOCATION_PERMISSION'],
  setHasAndroidRequestedLocationPermission: [
    'hasAndroidRequestedLocationPermission',
    'preferences/SET_HAS_ANDROID_REQUESTED_LOCATION_PERMISSION',
  ],
  setHasLocationAlwaysPermission: [
    'hasLocationAlwaysPermission',
    'preferences/SET_HAS_LOCATION_ALWAYS_PERMISSION',
  ],
  setHasAndroidRequestedLocationAlwaysPermission: [
    'hasAndroidRequestedLocationAlwaysPermission',
    'preferences/SET_HAS_ANDROID_REQUESTED_LOCATION_ALWAYS_PERMISSION',
  ],
  setHasNotificationPermission: ['hasNotificationPermission', 'preferences/SET_HAS_NOTIFICATION_PERMISSION'],
  setHasAndroidRequestedNotificationPermission: [
    'hasAndroidRequestedNotificationPermission',
    'preferences/SET_HAS_ANDROID_REQUESTED_NOTIFICATION_PERMISSION',
  ],
  setNotificationPermissionPopupShown: [
    'isNotificationPermissionPopupShown',
    'preferences/SET_NOTIFICATION_PERMISSION_POPUP_SHOWN',
  ],
  setLocationPermissionPopupShown: [
    'isLocationPermissionPopupShown',
    'preferences/SET_LOCATION_PERMISSION_POPUP_SHOWN',
  ],
  setLocationAlwaysPermissionPopupShown: [
    'isLocationAlwaysPermissionPopupShown',
    'preferences/SET_LOCATION_ALWAYS_PERMISSION_POPUP_SHOWN',
  ],
  setPermissionsBarVisible: ['isPermissionsBarVisible', 'preferences/SET_PERMISSIONS_BAR_VISIBLE'],
  setDeparturesInMinutes: ['showDeparturesInMinutes', 'preferences/SET_DEPARTURES_IN_MINUTES'],
  setHasShownRtPickerModal: ['hasShownRtPickerModal', 'preferences/SET_HAS_SHOWN_RT_PICKER_MODAL'],
  setHasTouchedPermissionBar: ['hasTouchedPermissionBar', 'preferences/SET_HAS_TOUCHED_PERMISSION_BAR'],
  setHasTouchedCrowdedness: ['hasTouchedCrowdedness', 'preferences/SET_HAS_TOUCHED_CROWDEDNESS'],
  setBackendForFrontendEnv: ['backendForFrontendEnv', 'preferences/SET_BACKEND_FOR_FRONTEND_ENV'],
  setLocalBackendIP: ['localBackendIP', 'preferences/SET_LOCAL_BACKEND_IP'],
  setHasBluetoothPermission: ['hasBluetoothPermission', 'preferences/SET_HAS_BLUETOOTH_PERMISSION'],
  setHasAndroidRequestedBluetoothPermission: [
    'hasAndroidRequestedBluetoothPermission',
    'preferences/SET_HAS_ANDROID_REQUESTED_BLUETOOTH_PERMISSION',
  ],
  setBluetoothPermissionPopupShown: [
    'isBluetoothPermissionPopupShown',
    'preferences/SET_BLUETOOTH_PERMISSION_POPUP_SHOWN',
  ],
  setCurrentProductsTab: ['currentProductsTab', 'preferences/SET_CURRENT_PRODUCTS_TAB'],
  setMockLocationFetchFailure: ['mockLocationFetchFailure', 'preferences/SET_MOCK_LOCATION_FETCH_FAILURE'],
  setHasSeenTicketHistoryHelp: ['hasSeenTicketHistoryHelp', 'preferences/SET_HAS_SEEN_TICKET_HISTORY_HELP'],
  setCurrentThemeSetting: ['themeSetting', 'preferences/SET_CURRENT_THEME_SETTING'],
  setAreVehicleNumbersVisible: ['areVehicleNumbersVisible', 'preferences/SET_VEHICLE_NUMBERS_VISIBLE'],
  setAreLastStopsVisible: ['areLastStopsVisible', 'preferences/SET_LAST_STOPS_VISIBLE'],
  setShowAnnouncementsPopups: ['showAnnouncementsPopups', 'preferences/SET_SHOW_ANNOUNCEMENTS_POPUPS'],
  setBeepOnCheckin: ['beepOnCheckin', 'preferences/BEEP_ON_CHECKIN'],
  setEnablePushNotificationForActiveTicket: [
    'enablePushNotificationForActiveTicket',
    'preferences/SET_ENABLE_PUSH_NOTIFICATION_FOR_ACTIVE_TICKET',
  ],
  setEnableDebugZoomLevelView: ['enableDebugZoomLevelView', 'preferences/SET_ENABLE_DEBUG_ZOOM_LEVEL_VIEW'],
  setHasScheduleExactAlarmPermission: [
    'hasScheduleExactAlarmPermission',
    'preferences/SET_HAS_SCHEDULE_EXACT_ALARM_PERMISSION',
  ],
  setShowTranslationKeys: ['showTranslationKeys', 'preferences/SET_SHOW_TRANSLATION_KEYS'],
  setHasAlreadyClosedDigitalTravelTooltipStopScreen: [
    'hasAlreadyClosedDigitalTravelTooltipStopScreen',
    'preferences/SET_HAS_ALREADY_CLOSED_DIGITAL_TRAVEL_TOOLTIP_STOP_SCREEN',
  ],
  setHasAlreadyClosedDigitalTravelTooltipRideScreen: [
    'hasAlreadyClosedDigitalTravelTooltipRideScreen',
    'preferences/SET_HAS_ALREADY_CLOSED_DIGITAL_TRAVEL_TOOLTIP_RIDE_SCREEN',
  ],
  setNrOfDigitalTravelBannerDismisses: [
    'nrOfDigitalTravelBannerDismisses',
    'preferences/SET_NR_OF_DIGITAL_TRAVEL_BANNER_DISMISSES',
  ],
  setDigitalTravelBannerDismissedTimestamp: [
    'digitalTravelBannerDismissedTimestamp',
    'preferences/SET_DIGITAL_TRAVEL_BANNER_DISMISSED_TIMESTAMP',
  ],
  setHasDismissedDigitalTravelTips: [
    'hasDismissedDigitalTravelTips',
    'preferences/SET_HAS_DISMISSED_DIGITAL_TRAVEL_TIPS',
  ],
  setLatestAppRatingTimestamp: ['latestAppRatingTimestamp', 'preferences/SET_LATEST_APP_RATING_TIMESTAMP'],
  setHasSeenHomeScreenFeedbackRequest: [
    'hasSeenHomeScreenFeedbackRequest',
    'preferences/SET_HAS_SEEN_HOME_SCREEN_FEEDBACK_REQUEST',
  ],
  setShowDistanceCircles: ['showDistanceCircles', 'preferences/SET_SHOW_DISTANCE_CIRCLES'],
  setLatestWidgetTrackEvent: ['latestWidgetTrackEvent', 'preferences/SET_LATEST_WIDGET_TRACK_EVENT'],
  setIsLocationEnabled: ['isLocationEnabled', 'preferences/SET_IS_LOCATION_ENABLED'],
});

/** No longer set by the app; stored values are kept. */
export const retired = fieldsOfPreferences({
  hasShownActiveRouteModal: ['hasShownActiveRouteModal', 'preferences/SET_HAS_SHOWN_ACTIVE_ROUTE_MODAL'],
  hasShownStartStopNotificationExplanation: [
    'hasShownStartStopNotificationExplanation',
    'preferences/SET_HAS_SHOWN_START_STOP_NOTIFICATION_EXPLANATION',
  ],
  showWhereIsMyBusIntro: ['showWhereIsMyBusIntro', 'preferences/SET_SHOW_WHERE_IS_MY_BUS_INTRO'],
  isCustomNotificationPermissionPopupShown: [
    'isCustomNotificationPermissionPopupShown',
    'preferences/SET_CUSTOM_NOTIFICATION_PERMISSION_POPUP_SHOWN',
  ],
  isCustomLocationPermissionPopupShown: [
    'isCustomLocationPermissionPopupShown',
    'preferences/SET_CUSTOM_LOCATION_PERMISSION_POPUP_SHOWN',
  ],
});
