import { isFeatureEnabled } from '@/store/featureToggles';
import { useAppSelector } from '@/store/hooks';
import { ALL_WIDGET_TYPES, type WidgetType } from '@/widgets/widgetTypes';

const withoutDigitalTravel = ALL_WIDGET_TYPES.filter(type => type !== 'DIGITAL_TRAVEL_WIDGET');

/** The available types of widgets, in the order in which they are offered. */
export const useWidgetTypes = (): readonly WidgetType[] =>
  useAppSelector(isFeatureEnabled('digital_travel_widget')) ? ALL_WIDGET_TYPES : withoutDigitalTravel;
