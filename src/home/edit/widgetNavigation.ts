import type { Navigate } from '@/navigation/navigation';
import { Screens, Stacks } from '@/navigation/routeNames';
import type { WidgetConfig, WidgetType } from '@/widgets/widgetTypes';
import {
  getDefaultDigitalTravelConfig,
  getDefaultFollowYourRideConfig,
  getDefaultTicketsConfig,
} from '../widgets/widgetConfigHelpers';

/** Widgets without settings, which are added immediately. */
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

/** For an existing widget: within the current stack. */
export const openSettings = (navigate: Navigate, type: Configurable, config: WidgetConfig) =>
  navigate(Screens[`${type}_SETTINGS`], { config });

/** For a new widget: in a modal. */
export const openNewWidget = (navigate: Navigate, type: Configurable) =>
  navigate(Stacks[`${type}_SETTINGS`], { screen: Screens[`${type}_SETTINGS`] });
