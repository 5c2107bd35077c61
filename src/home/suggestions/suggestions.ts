import type { TextKey } from '@/utils/translate';
import { widgetsActions, type WidgetsState } from '@/widgets/store';
import type { WidgetConfig, WidgetType } from '@/widgets/widgetTypes';
import { getDefaultDigitalTravelConfig, getDefaultTicketsConfig } from '../widgets/widgetConfigHelpers';

interface Suggestion {
  type: WidgetType;
  title: TextKey;
  message: TextKey;
  addEvent: string;
  create: () => WidgetConfig;
  setSeen: (value: boolean) => { type: string };
  /** The widget is useful for the traveller, and was neither added nor declined. */
  isOpen: (state: WidgetsState) => boolean;
}

const suggestions: Suggestion[] = [
  {
    type: 'DIGITAL_TRAVEL_WIDGET',
    title: 'info_digital_travel_widget_title',
    message: 'info_digital_travel_widget_description',
    addEvent: 'PRESS_NEW_DIGITALCHECKINWIDGET_AVAILABLE',
    create: getDefaultDigitalTravelConfig,
    setSeen: widgetsActions.setHasSeenDigitalTravelWidgetSuggestion,
    isOpen: state =>
      state.shouldShowDigitalTravelWidgetSuggestion && !state.hasSeenDigitalTravelWidgetSuggestion,
  },
  {
    type: 'TICKETS_WIDGET',
    title: 'info_tickets_widget_title',
    message: 'info_tickets_widget_description',
    addEvent: 'PRESS_NEW_TICKETWIDGET_AVAILABLE',
    create: getDefaultTicketsConfig,
    setSeen: widgetsActions.setHasSeenTicketsWidgetSuggestion,
    isOpen: state => state.shouldShowTicketsWidgetSuggestion && !state.hasSeenTicketsWidgetSuggestion,
  },
];

/** At most one suggestion; none after the traveller has answered one in this run. */
export const suggestionFor = (
  state: WidgetsState,
  available: readonly WidgetType[],
): Suggestion | undefined =>
  state.shouldShowBannerForCurrentSession
    ? suggestions.find(
        ({ type, isOpen }) =>
          isOpen(state) && available.includes(type) && !state.widgets?.some(widget => widget.type === type),
      )
    : undefined;
