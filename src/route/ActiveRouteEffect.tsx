import { subMinutes } from 'date-fns';
import { useEffect, useEffectEvent } from 'react';
import { useAppState } from '@/device/useAppState';
import { ROUTE_NOTIFICATION_ID } from '@/notifications/ids';
import { useNotificationManager } from '@/notifications/useNotificationManager';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { isAtleastOneHourAgo, safeParseISO } from '@/utils/dateUtils';
import { createLogger } from '@/utils/logger';
import { t } from '@/utils/translate';
import { removeActiveRouteGeofences } from '@/notifications/geofencingStore';
import { addGeofencesForActiveRoute } from './guidance/routeAreas';
import { getActiveRoute, resetActiveRoute } from './store';

const logger = createLogger('ActiveRouteEffect');

/**
 * For the followed route: schedules the reminder to leave, sets the areas where to get off, and ends the guidance an
 * hour after the arrival.
 */
export const ActiveRouteEffect = () => {
  const dispatch = useAppDispatch();
  const { cancelNotification, scheduleNotification } = useNotificationManager();
  const route = useAppSelector(getActiveRoute)?.route;
  const alertTime = useAppSelector(preferencesSelectors.getDepartureAlertTime);
  const mayPlan = useAppSelector(preferencesSelectors.hasScheduleExactAlarmPermission);
  const isInFront = useAppState() === 'active';

  const endIfOver = useEffectEvent(() => {
    logger.info('Check active route');
    const arrival = safeParseISO(route?.arrivalTimestamp);
    if (arrival && isAtleastOneHourAgo(arrival)) dispatch(resetActiveRoute());
  });
  // Also checked at start, not only when the app returns to the foreground.
  useEffect(() => endIfOver(), []);
  useEffect(() => {
    if (isInFront) endIfOver();
    // Also checks each new route.
  }, [route, isInFront]);

  const remind = () => {
    const departure = safeParseISO(route?.departureTimestamp);
    // 0 means: at the departure.
    if (!mayPlan || typeof alertTime !== 'number' || !departure) return;
    const date = subMinutes(departure, alertTime);
    if (date.getTime() <= Date.now()) return;
    scheduleNotification({
      id: ROUTE_NOTIFICATION_ID,
      title: t('time_to_leave_title'),
      message: t('time_to_leave_description'),
      date,
    });
  };
  const refresh = useEffectEvent(() => {
    logger.info('Refreshing active route');
    cancelNotification(ROUTE_NOTIFICATION_ID);
    if (!route) {
      dispatch(removeActiveRouteGeofences());
      return;
    }
    remind();
    dispatch(addGeofencesForActiveRoute(route));
  });
  useEffect(() => {
    refresh();
    // The reminder depends on all of them.
  }, [route, mayPlan, alertTime]);

  return null;
};
