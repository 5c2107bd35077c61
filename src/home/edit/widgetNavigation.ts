import type { Navigate } from '@/navigation/navigation';
import { Screens, Stacks } from '@/navigation/routeNames';
import type { WidgetConfig, WidgetType } from '@/widgets/widgetTypes';
import {
  getDefaultDigitalTravelConfig,
  getDefaultFollowYourRideConfig,
  getDefaultTicketsConfig,
} from '../widgets/widgetConfigHelpers';

/** Kinds without settings are added as they are. */
export const plain: Partial<Record<WidgetType, () => WidgetConfig>> = {
  DIGITAL_TRAVEL_WIDGET: getDefaultDigitalTravelConfig,
  TICKETS_WIDGET: getDefaultTicketsConfig,
  FOLLOW_YOUR_RIDE_WIDGET: getDefaultFollowYourRideConfig,
};

type Configurable = Exclude<
  WidgetType,
  'DIGITAL_TRAVEL_WIDGET' | 'TICKETS_WIDGET' | 'FOLLOW_YOUR_RIDE_WIDGET'
>;

export const hasSettings = (type: WidgetType): type is Configurable => !(type in plain);

/** In place, for a widget that stands on the home screen. */
export const openSettings = (navigate: Navigate, type: Configurable, config: WidgetConfig) =>
  navigate(Screens[`${type}_SETTINGS`], { config });

/** In a sheet of their own, for one that is yet to be added. */
export const openNewWidget = (navigate: Navigate, type: Configurable) =>
  navigate(Stacks[`${type}_SETTINGS`], { screen: Screens[`${type}_SETTINGS`] });
