import type { ReactNode } from 'react';
import { DigitalTravel, Ticket } from '@/shared/homeIcons';
import { isFeatureEnabled } from '@/store/featureToggles';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';
import { widgetsActions, widgetsSelectors } from '@/widgets/store';
import type { WidgetType } from '@/widgets/widgetTypes';
import { suggestionFor } from './suggestions';
import { WidgetSuggestionBanner } from './WidgetSuggestionBanner';
import { useWidgetTypes } from '../widgets/useWidgetTypes';

const icons: Partial<Record<WidgetType, ReactNode>> = {
  DIGITAL_TRAVEL_WIDGET: <DigitalTravel style={{ width: 64, height: 64 }} />,
  TICKETS_WIDGET: <Ticket style={{ width: 56, height: 56 }} />,
};

/** Suggests a widget, based on what the traveller uses. */
export const WidgetSuggestionBanners = () => {
  const dispatch = useAppDispatch();
  const isEnabled = useAppSelector(isFeatureEnabled('home_widgets_suggestions'));
  const types = useWidgetTypes();
  const suggestion = useAppSelector(state => suggestionFor(widgetsSelectors.getWidgetState(state), types));
  if (!isEnabled || !suggestion) return null;

  const { type, title, message, addEvent, create, setSeen } = suggestion;
  const answer = () => {
    dispatch(widgetsActions.setShouldShowBannerForCurrentSession(false));
    dispatch(setSeen(true));
  };
  const add = () => {
    void logEvent(addEvent);
    answer();
    dispatch(widgetsActions.createWidget({ config: create(), position: 'first' }));
  };
  return (
    <WidgetSuggestionBanner
      title={t(title)}
      message={t(message)}
      icon={icons[type]}
      onClosePressed={answer}
      onAddPressed={add}
    />
  );
};
