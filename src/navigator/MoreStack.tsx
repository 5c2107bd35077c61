import { Screens } from '@/navigation/routeNames';
import { gateScreens } from './details';
import { Stack } from './Stack';
import { withoutHeader } from './withoutHeader';

const names = [
  Screens.MORE_SCREEN,
  Screens.SETTINGS,
  Screens.RT_PICKER_SCREEN,
  Screens.PERSONALISE_APP,
  Screens.CHOOSE_LANGUAGE,
  Screens.CHOOSE_REMOTE_CONFIG,
  Screens.PERMISSIONS,
  Screens.CONSENTS_SETTINGS,
  Screens.DEVICE_CONSENTS,
  Screens.ACCOUNT_CONSENTS,
  Screens.VIEW_STORE,
  Screens.BLUETOOTH,
  Screens.TRIP_CONTEXT_DEBUG,
  Screens.CHANGELOG,
  Screens.DARK_MODE,
  Screens.WALKING_SPEED,
  Screens.HELP_AND_CONTACT,
  Screens.FAQ_ANSWER,
  Screens.MESSAGE_DETAIL,
  Screens.PROFILE,
  Screens.LOGIN,
  Screens.PROFILE_EDIT,
  Screens.FAVORITE_STOPS,
  Screens.FAVORITE_LINES,
  Screens.FAVORITE_LOCATIONS,
  Screens.FAVORITE_ROUTES,
  Screens.DEPARTURE_ALERT_TIME,
  Screens.RIDE,
  Screens.STOP,
  Screens.ANNOUNCEMENTS,
  Screens.DETOUR,
  Screens.DETOUR_V2,
  Screens.SELECT_LINE_FOR_ALTERNATIVES,
  Screens.ALTERNATIVE_STOPS,
  Screens.CHANGE_STOP_EVENT,
  Screens.CHANGE_STOP_LOCATION_MAP,
  Screens.NEW_STOP_EVENT,
  Screens.REMOVE_STOP_EVENT,
  Screens.CHANGE_LINE_EVENT,
  Screens.NEW_LINE_EVENT,
  Screens.REMOVE_LINE_EVENT,
  Screens.LINE,
  Screens.NOTIFICATION_SETTINGS,
  Screens.BETA,
  Screens.INBOX,
  Screens.PAYMENT_METHODS_OVERVIEW,
  Screens.PAYMENT_METHOD_DETAILS,
  Screens.LINK_PAYMENT_METHOD,
  ...gateScreens,
  Screens.LINK_SUBSCRIPTION_NFC_DEBUG,
  Screens.SCAN_VEHICLES,
  Screens.PERSONAL_TRAVEL_INFORMATION,
];
const next = [
  Screens.SETTINGS,
  Screens.PROFILE,
  Screens.HELP_AND_CONTACT,
  Screens.INBOX,
  Screens.CONSENTS_SETTINGS,
  Screens.PAYMENT_METHODS_OVERVIEW,
];
const options = {
  ...withoutHeader(Screens.LINK_PAYMENT_METHOD, ...gateScreens),
  [Screens.MORE_SCREEN]: { headerShown: false, gestureEnabled: false },
};

/** The last tab, with all screens that can be opened from its menu. */
export const MoreStack = () => <Stack names={names} options={options} next={next} />;
