import { useEffect } from 'react';
import { useProfile } from '@/profile/useProfile';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { preferencesActions, preferencesSelectors } from '@/store/preferences';
import { getState } from '@/store/storeRef';
import { logEvent } from '@/telemetry/analytics';
import { widgetsSelectors } from '@/widgets/store';
import { isReportDue, reportOf } from './widgetReport';

/** Logs the widgets of the home screen, once a day. */
export const useWidgetTrackEvent = (widgets?: unknown[]) => {
  const dispatch = useAppDispatch();
  const configs = useAppSelector(widgetsSelectors.getWidgetConfigs);
  const profile = useProfile({ fetchPolicy: 'cache-only' }).data?.profile;

  useEffect(() => {
    // Read at this moment, so that two changes in quick succession only log once.
    const last = preferencesSelectors.getLatestWidgetTrackEvent(getState());
    if (!widgets || !configs || !profile || !isReportDue(last, Date.now())) return;
    dispatch(preferencesActions.setLatestWidgetTrackEvent(Date.now()));
    void logEvent('WIDGET_CONFIGS', reportOf(profile, configs));
  }, [widgets, configs, profile, dispatch]);
};
