import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { showAlert } from '@/device/alert';
import { useNotificationManager } from '@/notifications/useNotificationManager';
import { isIOS } from '@/store/deviceInfo';
import { useAppSelector } from '@/store/hooks';
import { getLocation, type UserLocation } from '@/store/location';
import { preferencesSelectors } from '@/store/preferences';
import type { RootState } from '@/store/state';
import { dispatch, getState } from '@/store/storeRef';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';
import { randomUUID } from '@/utils/uuid';
import { isLocationReady } from '@/store/locationReady';
import {
  getActiveRoute,
  resetActiveRoute,
  setActiveRoute,
  setCurrentLocationAtRouteActivation,
} from '../store';
import type { ActiveRoute } from '../types';

/** The permissions that guidance needs, in the order in which they are requested. */
const needs = {
  location: (state: RootState) =>
    isLocationReady(state) && preferencesSelectors.hasLocationAlwaysPermission(state),
  notifications: preferencesSelectors.hasNotificationPermission,
};
type Need = keyof typeof needs;

const firstMissing = (state: RootState) => (Object.keys(needs) as Need[]).find(need => !needs[need](state));

const follow = (journey: ActiveRoute, { latitude, longitude }: UserLocation) => {
  dispatch(setActiveRoute(journey));
  dispatch(setCurrentLocationAtRouteActivation({ type: 'Coordinate', lt: latitude, ln: longitude }));
};

/** Starts and stops the guidance for a route, and returns the next missing permission. */
export const useGuidance = (journey: ActiveRoute) => {
  const { presentMessage } = useNotificationManager();
  const [asksFor, setAsksFor] = useState<Need>();
  const [isStarting, setStarting] = useState(false);
  const isGiven = useAppSelector(state => Boolean(asksFor && needs[asksFor](state)));

  const followed = useAppSelector(getActiveRoute)?.route;
  const isFollowed = useMemo(
    () => Boolean(followed) && JSON.stringify(followed) === JSON.stringify(journey.route),
    [followed, journey.route],
  );

  const say = (title: string, message: string) => presentMessage({ id: randomUUID(), title, message });

  const start = async () => {
    const missing = firstMissing(getState());
    if (missing) return setAsksFor(missing);

    let position: UserLocation;
    setStarting(true);
    try {
      position = await getLocation();
    } catch {
      say(
        t('routeplanner_start_active_route_location_error_title'),
        t('routeplanner_start_active_route_location_error_description') || t('error_no_location_found'),
      );
      return;
    } finally {
      setStarting(false);
    }
    if (getActiveRoute(getState())) {
      showAlert(
        t('overwrite_active_route'),
        t('overwrite_active_route_description'),
        [
          { text: t('cancel'), style: 'cancel' },
          { text: 'OK', onPress: () => follow(journey, position) },
        ],
        { cancelable: false },
      );
      return;
    }
    say(
      t('routeplanner_start_active_route_notification_title_ios'),
      t(`routeplanner_start_active_route_notification_description_${isIOS() ? 'ios' : 'android'}`),
    );
    follow(journey, position);
  };

  const stop = () => {
    say(
      t('routeplanner_stop_active_route_notification_title_ios'),
      t(`routeplanner_stop_active_route_notification_description_${isIOS() ? 'ios' : 'android'}`),
    );
    dispatch(resetActiveRoute());
  };

  const toggle = () => {
    void logEvent(isFollowed ? 'PRESS_ACTIVE_ROUTE_STOP' : 'PRESS_ACTIVE_ROUTE_START');
    if (isFollowed) stop();
    else void start();
  };

  // Continues as soon as the permission is given, in the dialog or in the phone's settings.
  const goOn = useEffectEvent(() => {
    setAsksFor(undefined);
    toggle();
  });
  useEffect(() => {
    if (!isGiven) return;
    // Lets the dialog report its result first.
    const timer = setTimeout(() => goOn());
    return () => clearTimeout(timer);
  }, [isGiven]);

  return {
    isFollowed,
    /** True while the position is being found. */
    isStarting,
    toggle,
    asksFor,
    dismiss: () => setAsksFor(undefined),
    /** The dialog has finished; if the permission was given, the guidance starts by itself. */
    confirm: () => setAsksFor(need => (need && needs[need](getState()) ? need : undefined)),
  };
};
