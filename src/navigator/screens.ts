import { Screens } from '@/navigation/routeNames';
import { OnboardingScreen } from '@/onboarding/OnboardingScreen';
import { StopScreen } from '@/stop/StopScreen';
import { screen } from './lazyScreen';
import type { ScreenTable } from './ScreensContext';

const line = screen(async () => (await import('@/line/LineScreen')).LineScreen);
const ride = screen(async () => (await import('@/line/RideScreen')).RideScreen);
const detour = screen(async () => (await import('@/announcements/DetourV2Screen')).DetourV2Screen);
const faqAnswer = screen(async () => (await import('@/more/FaqAnswerScreen')).FaqAnswerScreen);
const widgetSettings = screen(async () => (await import('@/home/WidgetSettingsScreen')).WidgetSettingsScreen);
const login = screen(async () => (await import('@/more/LoginScreen')).LoginScreen);
const stopEvent = (name: 'ChangeStopEventScreen' | 'NewStopEventScreen' | 'RemoveStopEventScreen') =>
  screen(async () => (await import('@/announcements/StopEventScreens'))[name]);
const lineEvent = (name: 'ChangeLineEventScreen' | 'NewLineEventScreen' | 'RemoveLineEventScreen') =>
  screen(async () => (await import('@/announcements/LineEventScreens'))[name]);

/** The component of each screen. Screens that are missing here don't exist in this build. */
export const screens: ScreenTable = {
  [Screens.ONBOARDING]: OnboardingScreen,
  [Screens.MAIN]: screen(async () => (await import('./MainNavigator')).MainNavigator),
  [Screens.DEVICE_CONSENTS]: screen(
    async () => (await import('@/consents/DeviceConsentsScreen')).DeviceConsentsScreen,
  ),
  [Screens.ACCOUNT_CONSENTS]: screen(
    async () => (await import('@/consents/AccountConsentsScreen')).AccountConsentsScreen,
  ),
  [Screens.CONSENTS_SETTINGS]: screen(
    async () => (await import('@/consents/ConsentsSettingsScreen')).ConsentsSettingsScreen,
  ),
  [Screens.PERMISSIONS]: screen(async () => (await import('@/more/PermissionsScreen')).PermissionsScreen),
  [Screens.MORE_SCREEN]: screen(async () => (await import('@/more/MoreScreen')).MoreScreen),
  [Screens.SETTINGS]: screen(async () => (await import('@/more/SettingsScreen')).SettingsScreen),
  [Screens.PERSONALISE_APP]: screen(
    async () => (await import('@/more/PersonaliseAppScreen')).PersonaliseAppScreen,
  ),
  [Screens.DARK_MODE]: screen(async () => (await import('@/more/DarkModeScreen')).DarkModeScreen),
  [Screens.RT_PICKER_SCREEN]: screen(async () => (await import('@/more/RTPickerScreen')).RTPickerScreen),
  [Screens.WALKING_SPEED]: screen(async () => (await import('@/more/WalkingSpeedScreen')).WalkingSpeedScreen),
  [Screens.CHOOSE_LANGUAGE]: screen(
    async () => (await import('@/more/ChooseLanguageScreen')).ChooseLanguageScreen,
  ),
  [Screens.NOTIFICATION_SETTINGS]: screen(
    async () => (await import('@/more/NotificationSettingsScreen')).NotificationSettingsScreen,
  ),
  [Screens.DEPARTURE_ALERT_TIME]: screen(
    async () => (await import('@/more/DepartureAlertTimeScreen')).DepartureAlertTimeScreen,
  ),
  [Screens.PROFILE]: screen(async () => (await import('@/more/ProfileScreen')).ProfileScreen),
  [Screens.PROFILE_EDIT]: screen(async () => (await import('@/more/ProfileEditScreen')).ProfileEditScreen),
  [Screens.LOGIN]: login,
  [Screens.LOGIN_MODAL]: login,
  [Screens.HELP_AND_CONTACT]: screen(
    async () => (await import('@/more/HelpAndContactScreen')).HelpAndContactScreen,
  ),
  [Screens.FAQ_ANSWER]: faqAnswer,
  [Screens.FAQ_ANSWER_MODAL]: faqAnswer,
  [Screens.PERSONAL_TRAVEL_INFORMATION]: screen(
    async () => (await import('@/more/PersonalTravelInformationScreen')).PersonalTravelInformationScreen,
  ),
  [Screens.BETA]: screen(async () => (await import('./BetaStack')).BetaStack),
  [Screens.BETA_SIGN_UP]: screen(async () => (await import('@/more/BetaSignUpScreen')).BetaSignUpScreen),
  [Screens.BETA_SIGN_UP_INSTRUCTIONS]: screen(
    async () => (await import('@/more/BetaSignUpInstructionsScreen')).BetaSignUpInstructionsScreen,
  ),
  [Screens.MY_BETA]: screen(async () => (await import('@/more/MyBetaScreen')).MyBetaScreen),
  [Screens.BETA_LEAVE]: screen(async () => (await import('@/more/BetaLeaveScreen')).BetaLeaveScreen),
  [Screens.CHOOSE_REMOTE_CONFIG]: screen(
    async () => (await import('@/more/ChooseRemoteConfigScreen')).ChooseRemoteConfigScreen,
  ),
  [Screens.VIEW_STORE]: screen(async () => (await import('@/more/ViewStoreScreen')).ViewStoreScreen),
  [Screens.CHANGELOG]: screen(async () => (await import('@/more/ChangelogScreen')).ChangelogScreen),
  [Screens.INBOX]: screen(async () => (await import('@/inbox/InboxScreen')).InboxScreen),
  [Screens.AIRSHIP_MESSAGE_MODAL]: screen(
    async () => (await import('@/inbox/AirshipMessageScreen')).AirshipMessageScreen,
  ),
  [Screens.MESSAGE_DETAIL]: screen(
    async () => (await import('@/announcements/MessageDetailScreen')).MessageDetailScreen,
  ),
  [Screens.BLUETOOTH]: screen(
    async () => (await import('@/beacons/BluetoothDebugScreen')).BluetoothDebugScreen,
  ),
  [Screens.TRIP_CONTEXT_DEBUG]: screen(
    async () => (await import('@/beacons/TripContextDebug')).TripContextDebug,
  ),
  [Screens.SCAN_VEHICLES]: screen(
    async () => (await import('@/beacons/ScanVehiclesScreen')).ScanVehiclesScreen,
  ),
  [Screens.ANNOUNCEMENTS]: screen(
    async () => (await import('@/announcements/AnnouncementsScreen')).AnnouncementsScreen,
  ),
  [Screens.CHANGE_STOP_EVENT]: stopEvent('ChangeStopEventScreen'),
  [Screens.NEW_STOP_EVENT]: stopEvent('NewStopEventScreen'),
  [Screens.REMOVE_STOP_EVENT]: stopEvent('RemoveStopEventScreen'),
  [Screens.CHANGE_LINE_EVENT]: lineEvent('ChangeLineEventScreen'),
  [Screens.NEW_LINE_EVENT]: lineEvent('NewLineEventScreen'),
  [Screens.REMOVE_LINE_EVENT]: lineEvent('RemoveLineEventScreen'),
  [Screens.CHANGE_STOP_LOCATION_MAP]: screen(
    async () => (await import('@/announcements/ChangeStopLocationMapScreen')).ChangeStopLocationMapScreen,
  ),
  [Screens.DETOUR]: screen(async () => (await import('@/announcements/DetourScreen')).DetourScreen),
  [Screens.DETOUR_V2]: detour,
  [Screens.DETOUR_V2_MODAL]: detour,
  [Screens.SELECT_LINE_FOR_ALTERNATIVES]: screen(
    async () => (await import('@/announcements/AlternativeStopsScreens')).SelectLineForAlternativesScreen,
  ),
  [Screens.ALTERNATIVE_STOPS]: screen(
    async () => (await import('@/announcements/AlternativeStopsScreens')).AlternativeStopsScreen,
  ),
  [Screens.SEARCH]: screen(async () => (await import('@/search/SearchScreen')).SearchScreen),
  [Screens.LINE]: line,
  [Screens.LINE_MODAL]: line,
  [Screens.RIDE]: ride,
  [Screens.RIDE_MODAL]: ride,
  [Screens.LINES_MODAL]: screen(async () => (await import('@/line/LinesScreen')).LinesScreen),
  [Screens.ROUTEPLANNER]: screen(async () => (await import('./planner')).Planner),
  [Screens.ROUTEPLANNER_AUTO_SUGGEST]: screen(
    async () => (await import('@/route/RoutePlannerAutoSuggestScreen')).RoutePlannerAutoSuggestScreen,
  ),
  [Screens.HOME]: screen(async () => (await import('@/home/HomeScreen')).HomeScreen),
  [Screens.EDIT_HOMESCREEN]: screen(async () => (await import('@/home/EditHomeScreen')).EditHomeScreen),
  [Screens.FAVORITE_STOPS_WIDGET_SETTINGS]: widgetSettings,
  [Screens.FAVORITE_LINES_WIDGET_SETTINGS]: widgetSettings,
  [Screens.FAVORITE_LOCATIONS_WIDGET_SETTINGS]: widgetSettings,
  [Screens.FAVORITE_ROUTES_WIDGET_SETTINGS]: widgetSettings,
  [Screens.NEARBY_STOPS_WIDGET_SETTINGS]: widgetSettings,
  [Screens.FAVORITES]: screen(async () => (await import('@/favorites/Favorites')).Favorites),
  [Screens.ADD_FAVORITE]: screen(async () => (await import('@/favorites/AddFavorite')).AddFavorite),
  [Screens.FAVORITE_STOPS]: screen(
    async () => (await import('@/favorites/FavoriteStops')).FavoriteStopsScreen,
  ),
  [Screens.FAVORITE_LINES]: screen(
    async () => (await import('@/favorites/FavoriteLines')).FavoriteLinesScreen,
  ),
  [Screens.FAVORITE_LOCATIONS]: screen(
    async () => (await import('@/favorites/FavoriteLocations')).FavoriteLocationsScreen,
  ),
  [Screens.FAVORITE_ROUTES]: screen(
    async () => (await import('@/favorites/FavoriteRoutes')).FavoriteRoutesScreen,
  ),
  [Screens.FAVORITE_LOCATION_FORM]: screen(
    async () => (await import('@/favorites/FavoriteLocationForm')).FavoriteLocationForm,
  ),
  [Screens.FAVORITE_ROUTE_FORM]: screen(
    async () => (await import('@/favorites/FavoriteRouteForm')).FavoriteRouteForm,
  ),
  [Screens.FAVORITE_LOCATION_AUTOSUGGEST]: screen(
    async () => (await import('@/favorites/FavoriteLocationAutosuggest')).FavoriteLocationAutosuggest,
  ),
  [Screens.HOME_PICKER]: screen(async () => (await import('@/favorites/HomePicker')).HomePicker),
  [Screens.ROUTE_OPTIONS]: screen(async () => (await import('@/route/RouteOptions')).RouteOptions),
  [Screens.ROUTE]: screen(async () => (await import('@/route/RouteScreen')).RouteScreen),
  [Screens.ROUTE_STEP]: screen(async () => (await import('@/route/RouteStepScreen')).RouteStepScreen),
  [Screens.MY_PRODUCTS]: screen(async () => (await import('./MyProducts')).MyProducts),
  [Screens.LINK_SUBSCRIPTION_INFO]: screen(
    async () => (await import('@/subscriptions/LinkSubscriptionInfoScreen')).LinkSubscriptionInfoScreen,
  ),
  [Screens.LINK_SUBSCRIPTION]: screen(
    async () => (await import('@/subscriptions/LinkSubscriptionScreen')).LinkSubscriptionScreen,
  ),
  [Screens.LINK_SUBSCRIPTION_NFC]: screen(
    async () => (await import('@/subscriptions/LinkSubscriptionNfcScreen')).LinkSubscriptionNfcScreen,
  ),
  [Screens.LINK_SUBSCRIPTION_NFC_DEBUG]: screen(
    async () =>
      (await import('@/subscriptions/LinkSubscriptionNfcDebugScreen')).LinkSubscriptionNfcDebugScreen,
  ),
  [Screens.TRAVEL_INFO_CONSENT]: screen(
    async () => (await import('@/subscriptions/TravelInfoConsentScreen')).TravelInfoConsentScreen,
  ),
  [Screens.SELECT_PIVEX_CARD]: screen(
    async () => (await import('@/subscriptions/SelectPivexCardScreen')).SelectPivexCardScreen,
  ),
  [Screens.BUY_PRODUCTS]: screen(async () => (await import('@/shop/BuyProductsScreen')).BuyProductsScreen),
  [Screens.BUY_DBS_PRODUCTS]: screen(
    async () => (await import('@/shop/BuyDbsProductsScreen')).BuyDbsProductsScreen,
  ),
  [Screens.LINK_PAYMENT_METHOD]: screen(
    async () => (await import('@/paymentMethods/LinkPaymentMethodScreen')).LinkPaymentMethodScreen,
  ),
  [Screens.PAYMENT_METHODS_OVERVIEW]: screen(
    async () => (await import('@/paymentMethods/PaymentMethodsOverviewScreen')).PaymentMethodsOverviewScreen,
  ),
  [Screens.PAYMENT_METHOD_DETAILS]: screen(
    async () => (await import('@/paymentMethods/PaymentMethodDetailScreen')).PaymentMethodDetailScreen,
  ),
  [Screens.LEGAL_AGREEMENT]: screen(
    async () => (await import('@/shop/LegalAgreementScreen')).LegalAgreementScreen,
  ),
  [Screens.VERIFY_NAME]: screen(async () => (await import('@/shop/VerifyNameScreen')).VerifyNameScreen),
  [Screens.STOP]: StopScreen,
  [Screens.STOP_MODAL]: StopScreen,
  [Screens.DIGITAL_TRAVEL_DETAILS]: screen(
    async () => (await import('@/digital-travel/DigitalTravelDetailsScreen')).DigitalTravelDetailsScreen,
  ),
  [Screens.TOLVIA_TICKET_DETAILS]: screen(
    async () => (await import('@/tolvia/TolviaTicketDetailsScreen')).TolviaTicketDetailsScreen,
  ),
  [Screens.TICKET_DETAILS]: screen(
    async () => (await import('@/products/TicketDetailsScreen')).TicketDetailsScreen,
  ),
  [Screens.PRODUCTS_HISTORY]: screen(
    async () => (await import('@/history/ProductsHistoryScreen')).ProductsHistoryScreen,
  ),
  [Screens.PRODUCTS_HISTORY_FILTER]: screen(
    async () => (await import('@/history/ProductsHistoryFilterScreen')).ProductsHistoryFilterScreen,
  ),
  [Screens.PRODUCTS_HISTORY_PDF]: screen(
    async () => (await import('@/history/ProductsHistoryPdfScreen')).ProductsHistoryPdfScreen,
  ),
  [Screens.PRODUCTS_HISTORY_USAGE]: screen(
    async () => (await import('@/history/ProductsHistoryUsageScreen')).ProductsHistoryUsageScreen,
  ),
  [Screens.SALDOCHECKER]: screen(
    async () => (await import('@/products/SaldoCheckerScreen')).SaldoCheckerScreen,
  ),
};
