import { BUILD } from '@/config/buildConfig';
import { Screens } from '@/navigation/routeNames';
import { OnboardingScreen } from '@/onboarding/OnboardingScreen';
import { StopScreen } from '@/stop/StopScreen';
import { screen } from './lazyScreen';
import { Main } from './Main';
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

/** The stacks of all tabs and sheets, so that a stop opened in a tab stays in that tab. */
const everywhere = ['home', 'search', 'planner', 'products', 'more', 'sheet'] as const;

/** All screens: their components, the stacks in which they can be opened, and their titles. */
export const screens: ScreenTable = {
  [Screens.ONBOARDING]: { component: OnboardingScreen, stacks: ['root'], title: null },
  [Screens.MAIN]: { component: Main, stacks: ['root'], title: null },
  [Screens.DEVICE_CONSENTS]: {
    component: screen(async () => (await import('@/consents/DeviceConsentsScreen')).DeviceConsentsScreen),
    stacks: ['root', 'more'],
    title: 'consents_title',
  },
  [Screens.ACCOUNT_CONSENTS]: {
    component: screen(async () => (await import('@/consents/AccountConsentsScreen')).AccountConsentsScreen),
    stacks: ['root', 'more'],
    title: 'account_consents_title',
  },
  [Screens.CONSENTS_SETTINGS]: {
    component: screen(async () => (await import('@/consents/ConsentsSettingsScreen')).ConsentsSettingsScreen),
    stacks: ['more', 'permissions'],
    title: 'consents_title',
  },
  [Screens.PERMISSIONS]: {
    component: screen(async () => (await import('@/more/PermissionsScreen')).PermissionsScreen),
    stacks: ['more', 'permissions'],
    title: 'permissions_title',
  },
  [Screens.MORE_SCREEN]: {
    component: screen(async () => (await import('@/more/MoreScreen')).MoreScreen),
    stacks: ['more'],
    title: 'tab_more',
  },
  [Screens.SETTINGS]: {
    component: screen(async () => (await import('@/more/SettingsScreen')).SettingsScreen),
    stacks: ['more'],
    title: 'settings_title',
  },
  [Screens.PERSONALISE_APP]: {
    component: screen(async () => (await import('@/more/PersonaliseAppScreen')).PersonaliseAppScreen),
    stacks: ['more'],
    title: 'personalise_app_setting',
  },
  [Screens.DARK_MODE]: {
    component: screen(async () => (await import('@/more/DarkModeScreen')).DarkModeScreen),
    stacks: ['more'],
    title: 'settings_dark_mode',
  },
  [Screens.RT_PICKER_SCREEN]: {
    component: screen(async () => (await import('@/more/RTPickerScreen')).RTPickerScreen),
    stacks: ['more'],
    title: 'rt_settings_title',
  },
  [Screens.WALKING_SPEED]: {
    component: screen(async () => (await import('@/more/WalkingSpeedScreen')).WalkingSpeedScreen),
    stacks: ['more'],
    title: 'settings_walking_speed_title',
  },
  [Screens.CHOOSE_LANGUAGE]: {
    component: screen(async () => (await import('@/more/ChooseLanguageScreen')).ChooseLanguageScreen),
    stacks: ['more'],
    title: 'choose_language',
  },
  [Screens.NOTIFICATION_SETTINGS]: {
    component: screen(
      async () => (await import('@/more/NotificationSettingsScreen')).NotificationSettingsScreen,
    ),
    stacks: ['more'],
    title: 'settings_notifications',
  },
  [Screens.DEPARTURE_ALERT_TIME]: {
    component: screen(async () => (await import('@/more/DepartureAlertTimeScreen')).DepartureAlertTimeScreen),
    stacks: ['more'],
    title: 'notification',
  },
  [Screens.PROFILE]: {
    component: screen(async () => (await import('@/more/ProfileScreen')).ProfileScreen),
    stacks: ['more'],
    title: 'profile',
  },
  [Screens.PROFILE_EDIT]: {
    component: screen(async () => (await import('@/more/ProfileEditScreen')).ProfileEditScreen),
    stacks: ['more'],
    title: 'profile_edit',
  },
  [Screens.LOGIN]: { component: login, stacks: ['more'], title: 'login_title' },
  [Screens.LOGIN_MODAL]: { component: login, stacks: ['root'], title: 'login_title' },
  [Screens.HELP_AND_CONTACT]: {
    component: screen(async () => (await import('@/more/HelpAndContactScreen')).HelpAndContactScreen),
    stacks: ['more'],
    title: 'help_and_contact',
  },
  [Screens.FAQ_ANSWER]: {
    component: faqAnswer,
    stacks: ['more'],
    title: 'help_and_contact_frequently_asked_questions',
  },
  [Screens.FAQ_ANSWER_MODAL]: {
    component: faqAnswer,
    stacks: ['sheet'],
    title: 'help_and_contact_frequently_asked_questions',
  },
  [Screens.PERSONAL_TRAVEL_INFORMATION]: {
    component: screen(
      async () => (await import('@/more/PersonalTravelInformationScreen')).PersonalTravelInformationScreen,
    ),
    stacks: ['more'],
    title: 'personal_travel_information_title',
  },
  [Screens.BETA]: {
    component: screen(async () => (await import('./BetaStack')).BetaStack),
    stacks: ['more'],
    title: BUILD === 'beta' ? 'my_beta_screen_title' : 'beta_sign_up_button',
  },
  [Screens.BETA_SIGN_UP]: {
    component: screen(async () => (await import('@/more/BetaSignUpScreen')).BetaSignUpScreen),
    stacks: ['beta'],
    title: 'beta_sign_up_button',
  },
  [Screens.BETA_SIGN_UP_INSTRUCTIONS]: {
    component: screen(
      async () => (await import('@/more/BetaSignUpInstructionsScreen')).BetaSignUpInstructionsScreen,
    ),
    stacks: ['beta'],
    title: 'beta_instructions_title',
  },
  [Screens.MY_BETA]: {
    component: screen(async () => (await import('@/more/MyBetaScreen')).MyBetaScreen),
    stacks: ['beta'],
    title: 'my_beta_screen_title',
  },
  [Screens.BETA_LEAVE]: {
    component: screen(async () => (await import('@/more/BetaLeaveScreen')).BetaLeaveScreen),
    stacks: ['beta'],
    title: 'beta_leave_header',
  },
  [Screens.CHOOSE_REMOTE_CONFIG]: {
    component: screen(async () => (await import('@/more/ChooseRemoteConfigScreen')).ChooseRemoteConfigScreen),
    stacks: ['more'],
    title: { inEnglish: 'Set environments' },
  },
  [Screens.VIEW_STORE]: {
    component: screen(async () => (await import('@/more/ViewStoreScreen')).ViewStoreScreen),
    stacks: ['more'],
    title: { inEnglish: 'State store' },
  },
  [Screens.CHANGELOG]: {
    component: screen(async () => (await import('@/more/ChangelogScreen')).ChangelogScreen),
    stacks: ['more'],
    title: { inEnglish: 'Changelog' },
  },
  [Screens.INBOX]: {
    component: screen(async () => (await import('@/inbox/InboxScreen')).InboxScreen),
    stacks: ['more'],
    title: 'inbox',
  },
  [Screens.AIRSHIP_MESSAGE_MODAL]: {
    component: screen(async () => (await import('@/inbox/AirshipMessageScreen')).AirshipMessageScreen),
    stacks: ['root'],
    title: 'message',
  },
  [Screens.MESSAGE_DETAIL]: {
    component: screen(async () => (await import('@/announcements/MessageDetailScreen')).MessageDetailScreen),
    stacks: ['home', 'search', 'planner', 'products', 'more'],
    title: 'emergency_message_title',
  },
  [Screens.BLUETOOTH]: {
    component: screen(async () => (await import('@/beacons/BluetoothDebugScreen')).BluetoothDebugScreen),
    stacks: ['more'],
    title: { inEnglish: 'Bluetooth' },
  },
  [Screens.TRIP_CONTEXT_DEBUG]: {
    component: screen(async () => (await import('@/beacons/TripContextDebug')).TripContextDebug),
    stacks: ['more'],
    title: { inEnglish: 'Trip contexts' },
  },
  [Screens.SCAN_VEHICLES]: {
    component: screen(async () => (await import('@/beacons/ScanVehiclesScreen')).ScanVehiclesScreen),
    stacks: ['more', 'sheet'],
    title: 'follow_ride_which_line',
  },
  [Screens.ANNOUNCEMENTS]: {
    component: screen(async () => (await import('@/announcements/AnnouncementsScreen')).AnnouncementsScreen),
    stacks: everywhere,
    title: 'announcements_title',
  },
  [Screens.CHANGE_STOP_EVENT]: {
    component: stopEvent('ChangeStopEventScreen'),
    stacks: everywhere,
    title: 'change_stop_event_active_title',
  },
  [Screens.NEW_STOP_EVENT]: {
    component: stopEvent('NewStopEventScreen'),
    stacks: everywhere,
    title: 'new_stop_event_active_title',
  },
  [Screens.REMOVE_STOP_EVENT]: {
    component: stopEvent('RemoveStopEventScreen'),
    stacks: everywhere,
    title: 'remove_stop_event_active_title',
  },
  [Screens.CHANGE_LINE_EVENT]: {
    component: lineEvent('ChangeLineEventScreen'),
    stacks: everywhere,
    title: 'change_line_event_active_title',
  },
  [Screens.NEW_LINE_EVENT]: {
    component: lineEvent('NewLineEventScreen'),
    stacks: everywhere,
    title: 'new_line_event_active_title',
  },
  [Screens.REMOVE_LINE_EVENT]: {
    component: lineEvent('RemoveLineEventScreen'),
    stacks: everywhere,
    title: 'remove_line_event_active_title',
  },
  [Screens.CHANGE_STOP_LOCATION_MAP]: {
    component: screen(
      async () => (await import('@/announcements/ChangeStopLocationMapScreen')).ChangeStopLocationMapScreen,
    ),
    stacks: everywhere,
    title: 'change_stop_location_map_title',
  },
  [Screens.DETOUR]: {
    component: screen(async () => (await import('@/announcements/DetourScreen')).DetourScreen),
    stacks: everywhere,
    title: 'diversion_title',
  },
  [Screens.DETOUR_V2]: { component: detour, stacks: everywhere, title: 'diversion_title' },
  [Screens.DETOUR_V2_MODAL]: { component: detour, stacks: ['sheet'], title: 'diversion_title' },
  [Screens.SELECT_LINE_FOR_ALTERNATIVES]: {
    component: screen(
      async () => (await import('@/announcements/AlternativeStopsScreens')).SelectLineForAlternativesScreen,
    ),
    stacks: everywhere,
    title: 'alternative_stops_title',
  },
  [Screens.ALTERNATIVE_STOPS]: {
    component: screen(
      async () => (await import('@/announcements/AlternativeStopsScreens')).AlternativeStopsScreen,
    ),
    stacks: everywhere,
    title: 'alternative_stops_title',
  },
  [Screens.SEARCH]: {
    component: screen(async () => (await import('@/search/SearchScreen')).SearchScreen),
    stacks: ['search'],
    title: 'tab_search',
  },
  [Screens.LINE]: { component: line, stacks: everywhere, title: 'line_title' },
  [Screens.LINE_MODAL]: { component: line, stacks: ['sheet'], title: 'line_title' },
  [Screens.RIDE]: { component: ride, stacks: everywhere, title: 'ride_title' },
  [Screens.RIDE_MODAL]: { component: ride, stacks: ['sheet'], title: 'ride_title' },
  [Screens.LINES_MODAL]: {
    component: screen(async () => (await import('@/line/LinesScreen')).LinesScreen),
    stacks: ['sheet'],
    title: 'lines_title',
  },
  [Screens.ROUTEPLANNER]: {
    component: screen(async () => (await import('./planner')).Planner),
    stacks: ['planner'],
    title: 'tab_routeplanner',
  },
  [Screens.ROUTEPLANNER_AUTO_SUGGEST]: {
    component: screen(
      async () => (await import('@/route/RoutePlannerAutoSuggestScreen')).RoutePlannerAutoSuggestScreen,
    ),
    stacks: ['planner'],
    title: 'favorite_location_form_select_location',
  },
  [Screens.HOME]: {
    component: screen(async () => (await import('@/home/HomeScreen')).HomeScreen),
    stacks: ['home'],
    title: 'tab_home',
  },
  [Screens.EDIT_HOMESCREEN]: {
    component: screen(async () => (await import('@/home/EditHomeScreen')).EditHomeScreen),
    stacks: ['home'],
    title: 'edit_homescreen_title',
  },
  [Screens.FAVORITE_STOPS_WIDGET_SETTINGS]: {
    component: widgetSettings,
    stacks: ['home', 'sheet'],
    title: 'widget_settings_title',
  },
  [Screens.FAVORITE_LINES_WIDGET_SETTINGS]: {
    component: widgetSettings,
    stacks: ['home', 'sheet'],
    title: 'widget_settings_title',
  },
  [Screens.FAVORITE_LOCATIONS_WIDGET_SETTINGS]: {
    component: widgetSettings,
    stacks: ['home', 'sheet'],
    title: 'widget_settings_title',
  },
  [Screens.FAVORITE_ROUTES_WIDGET_SETTINGS]: {
    component: widgetSettings,
    stacks: ['home', 'sheet'],
    title: 'widget_settings_title',
  },
  [Screens.NEARBY_STOPS_WIDGET_SETTINGS]: {
    component: widgetSettings,
    stacks: ['home', 'sheet'],
    title: 'widget_settings_title',
  },
  [Screens.FAVORITES]: {
    component: screen(async () => (await import('@/favorites/Favorites')).Favorites),
    stacks: ['home'],
    title: 'tab_favorites',
  },
  [Screens.ADD_FAVORITE]: {
    component: screen(async () => (await import('@/favorites/AddFavorite')).AddFavorite),
    stacks: ['root'],
    title: 'add_favorite_title',
  },
  [Screens.FAVORITE_STOPS]: {
    component: screen(async () => (await import('@/favorites/FavoriteStops')).FavoriteStopsScreen),
    stacks: ['home', 'more'],
    title: 'favorite_stops_list_title',
  },
  [Screens.FAVORITE_LINES]: {
    component: screen(async () => (await import('@/favorites/FavoriteLines')).FavoriteLinesScreen),
    stacks: ['home', 'more'],
    title: 'favorite_lines_list_title',
  },
  [Screens.FAVORITE_LOCATIONS]: {
    component: screen(async () => (await import('@/favorites/FavoriteLocations')).FavoriteLocationsScreen),
    stacks: ['home', 'more'],
    title: 'favorite_locations_list_title',
  },
  [Screens.FAVORITE_ROUTES]: {
    component: screen(async () => (await import('@/favorites/FavoriteRoutes')).FavoriteRoutesScreen),
    stacks: ['home', 'more'],
    title: 'favorite_routes_list_title',
  },
  [Screens.FAVORITE_LOCATION_FORM]: {
    component: screen(async () => (await import('@/favorites/FavoriteLocationForm')).FavoriteLocationForm),
    stacks: ['sheet'],
    title: null,
  },
  [Screens.FAVORITE_ROUTE_FORM]: {
    component: screen(async () => (await import('@/favorites/FavoriteRouteForm')).FavoriteRouteForm),
    stacks: ['sheet'],
    title: null,
  },
  [Screens.FAVORITE_LOCATION_AUTOSUGGEST]: {
    component: screen(
      async () => (await import('@/favorites/FavoriteLocationAutosuggest')).FavoriteLocationAutosuggest,
    ),
    stacks: ['sheet'],
    title: 'favorite_location_form_select_location',
  },
  [Screens.HOME_PICKER]: {
    component: screen(async () => (await import('@/favorites/HomePicker')).HomePicker),
    stacks: ['root'],
    title: 'set_home',
  },
  [Screens.ROUTE_OPTIONS]: {
    component: screen(async () => (await import('@/route/RouteOptions')).RouteOptions),
    stacks: ['root'],
    title: 'routeplanner_route_options_title',
  },
  [Screens.ROUTE]: {
    component: screen(async () => (await import('@/route/RouteScreen')).RouteScreen),
    stacks: ['home', 'planner'],
    title: 'route_title',
  },
  [Screens.ROUTE_STEP]: {
    component: screen(async () => (await import('@/route/RouteStepScreen')).RouteStepScreen),
    stacks: ['planner'],
    title: 'route_step_title',
  },
  [Screens.MY_PRODUCTS]: {
    component: screen(async () => (await import('./MyProducts')).MyProducts),
    stacks: ['products'],
    title: 'tab_products',
  },
  [Screens.LINK_SUBSCRIPTION_INFO]: {
    component: screen(
      async () => (await import('@/subscriptions/LinkSubscriptionInfoScreen')).LinkSubscriptionInfoScreen,
    ),
    stacks: ['products'],
    title: 'subscriptions_info_title',
  },
  [Screens.LINK_SUBSCRIPTION]: {
    component: screen(
      async () => (await import('@/subscriptions/LinkSubscriptionScreen')).LinkSubscriptionScreen,
    ),
    stacks: ['products'],
    title: 'link_subscription_form_title',
  },
  [Screens.LINK_SUBSCRIPTION_NFC]: {
    component: screen(
      async () => (await import('@/subscriptions/LinkSubscriptionNfcScreen')).LinkSubscriptionNfcScreen,
    ),
    stacks: ['products'],
    title: 'link_subscription_form_title',
  },
  [Screens.LINK_SUBSCRIPTION_NFC_DEBUG]: {
    component: screen(
      async () =>
        (await import('@/subscriptions/LinkSubscriptionNfcDebugScreen')).LinkSubscriptionNfcDebugScreen,
    ),
    stacks: ['more'],
    title: { inEnglish: 'NFC' },
  },
  [Screens.TRAVEL_INFO_CONSENT]: {
    component: screen(
      async () => (await import('@/subscriptions/TravelInfoConsentScreen')).TravelInfoConsentScreen,
    ),
    stacks: ['products'],
    title: 'personal_travel_information_title',
  },
  [Screens.SELECT_PIVEX_CARD]: {
    component: screen(
      async () => (await import('@/subscriptions/SelectPivexCardScreen')).SelectPivexCardScreen,
    ),
    stacks: ['products'],
    title: 'select_pivex_card_title',
  },
  [Screens.BUY_PRODUCTS]: {
    component: screen(async () => (await import('@/shop/BuyProductsScreen')).BuyProductsScreen),
    stacks: ['products'],
    title: 'product_list_title',
  },
  [Screens.BUY_DBS_PRODUCTS]: {
    component: screen(async () => (await import('@/shop/BuyDbsProductsScreen')).BuyDbsProductsScreen),
    stacks: ['products'],
    title: 'buy_products_dbs_title',
  },
  [Screens.LINK_PAYMENT_METHOD]: {
    component: screen(
      async () => (await import('@/paymentMethods/LinkPaymentMethodScreen')).LinkPaymentMethodScreen,
    ),
    stacks: ['products', 'more'],
    title: 'link_payment_method_title',
  },
  [Screens.PAYMENT_METHODS_OVERVIEW]: {
    component: screen(
      async () =>
        (await import('@/paymentMethods/PaymentMethodsOverviewScreen')).PaymentMethodsOverviewScreen,
    ),
    stacks: ['products', 'more'],
    title: 'my_payment_methods',
  },
  [Screens.PAYMENT_METHOD_DETAILS]: {
    component: screen(
      async () => (await import('@/paymentMethods/PaymentMethodDetailScreen')).PaymentMethodDetailScreen,
    ),
    stacks: ['products', 'more'],
    title: null,
  },
  [Screens.LEGAL_AGREEMENT]: {
    component: screen(async () => (await import('@/shop/LegalAgreementScreen')).LegalAgreementScreen),
    stacks: ['home', 'products', 'more'],
    title: 'legal_agreement_title',
  },
  [Screens.VERIFY_NAME]: {
    component: screen(async () => (await import('@/shop/VerifyNameScreen')).VerifyNameScreen),
    stacks: ['home', 'products', 'more'],
    title: 'verify_name_title',
  },
  [Screens.STOP]: { component: StopScreen, stacks: everywhere, title: 'stop_title' },
  [Screens.STOP_MODAL]: { component: StopScreen, stacks: ['sheet'], title: 'stop_title' },
  [Screens.DIGITAL_TRAVEL_DETAILS]: {
    component: screen(
      async () => (await import('@/digital-travel/DigitalTravelDetailsScreen')).DigitalTravelDetailsScreen,
    ),
    stacks: ['root'],
    title: 'digital_travel_details_title',
  },
  [Screens.TOLVIA_TICKET_DETAILS]: {
    component: screen(
      async () => (await import('@/tolvia/TolviaTicketDetailsScreen')).TolviaTicketDetailsScreen,
    ),
    stacks: ['root'],
    title: 'ticket_details_title',
  },
  [Screens.TICKET_DETAILS]: {
    component: screen(async () => (await import('@/products/TicketDetailsScreen')).TicketDetailsScreen),
    stacks: ['root'],
    title: 'ticket_details_title',
  },
  [Screens.PRODUCTS_HISTORY]: {
    component: screen(async () => (await import('@/history/ProductsHistoryScreen')).ProductsHistoryScreen),
    stacks: ['products'],
    title: 'products_history_title',
  },
  [Screens.PRODUCTS_HISTORY_FILTER]: {
    component: screen(
      async () => (await import('@/history/ProductsHistoryFilterScreen')).ProductsHistoryFilterScreen,
    ),
    stacks: ['root'],
    title: 'ticket_history_filter_title',
  },
  [Screens.PRODUCTS_HISTORY_PDF]: {
    component: screen(
      async () => (await import('@/history/ProductsHistoryPdfScreen')).ProductsHistoryPdfScreen,
    ),
    stacks: ['root'],
    title: 'ticket_history_pdf_title',
  },
  [Screens.PRODUCTS_HISTORY_USAGE]: {
    component: screen(
      async () => (await import('@/history/ProductsHistoryUsageScreen')).ProductsHistoryUsageScreen,
    ),
    stacks: ['root'],
    title: 'ticket_history_usage_title',
  },
  [Screens.SALDOCHECKER]: {
    component: screen(async () => (await import('@/products/SaldoCheckerScreen')).SaldoCheckerScreen),
    stacks: ['products'],
    title: 'saldo_checker_banner_title',
  },
};
