import { ALL_WIDGET_TYPES, type WidgetType } from '@/marks/widgetTypes';
import { isFeatureEnabled } from '@/store/featureToggles';
import { useAppSelector } from '@/store/hooks';
import { registry } from './registry';

const built = ALL_WIDGET_TYPES.filter(type => registry[type]);
const withoutDigitalTravel: WidgetType[] = built.filter(type => type !== 'DIGITAL_TRAVEL_WIDGET');

/** The kinds of widgets that a home screen can hold, in the order in which they are offered. */
export const useWidgetTypes = () =>
  useAppSelector(isFeatureEnabled('digital_travel_widget')) ? built : withoutDigitalTravel;
