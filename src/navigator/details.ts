import { Screens } from '@/navigation/routeNames';

/** Every tab and every sheet holds these, so that what is opened in one place stays there and leads back. */
export const detailScreens = [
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
  Screens.RIDE,
] as const;

/** What may be due before a purchase or an activation, wherever that begins. Both draw their own header. */
export const gateScreens = [Screens.LEGAL_AGREEMENT, Screens.VERIFY_NAME] as const;

export const widgetSettingsScreens = [
  Screens.FAVORITE_STOPS_WIDGET_SETTINGS,
  Screens.FAVORITE_LINES_WIDGET_SETTINGS,
  Screens.FAVORITE_LOCATIONS_WIDGET_SETTINGS,
  Screens.FAVORITE_ROUTES_WIDGET_SETTINGS,
  Screens.NEARBY_STOPS_WIDGET_SETTINGS,
] as const;
