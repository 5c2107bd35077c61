import { Screens } from '@/navigation/routeNames';

/** Part of every tab and sheet, so that a stop opened in a tab stays in that tab. */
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

/** The steps before a purchase or an activation. They have their own headers. */
export const gateScreens = [Screens.LEGAL_AGREEMENT, Screens.VERIFY_NAME] as const;

export const widgetSettingsScreens = [
  Screens.FAVORITE_STOPS_WIDGET_SETTINGS,
  Screens.FAVORITE_LINES_WIDGET_SETTINGS,
  Screens.FAVORITE_LOCATIONS_WIDGET_SETTINGS,
  Screens.FAVORITE_ROUTES_WIDGET_SETTINGS,
  Screens.NEARBY_STOPS_WIDGET_SETTINGS,
] as const;
