import type { Navigate } from '@/navigation/navigation';
import { Screens, Stacks } from '@/navigation/routeNames';
import type { WidgetConfig, WidgetType } from '@/widgets/widgetTypes';

/** Widgets that have a screen for their settings. All others are added immediately. */
type Configurable = {
  [Type in WidgetType]: `${Type}_SETTINGS` extends keyof typeof Screens ? Type : never;
}[WidgetType];

export const hasSettings = (type: WidgetType): type is Configurable => `${type}_SETTINGS` in Screens;

/** For an existing widget: within the current stack. */
export const openSettings = (navigate: Navigate, type: Configurable, config: WidgetConfig) =>
  navigate(Screens[`${type}_SETTINGS`], { config });

/** For a new widget: in a modal. */
export const openNewWidget = (navigate: Navigate, type: Configurable) =>
  navigate(Stacks[`${type}_SETTINGS`], { screen: Screens[`${type}_SETTINGS`] });
