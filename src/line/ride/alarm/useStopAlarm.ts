import { useEffect, useState } from 'react';
import type { Line, RidePassage } from '@/backend/graphqlOperations';
import { STOP_NOTIFICATION_START_ID } from '@/notifications/ids';
import {
  clearActiveStopNotification,
  getActiveStopNotification,
  setActiveStopNotification,
} from '@/notifications/stopAlarm';
import { useNotificationManager } from '@/notifications/useNotificationManager';
import { useLatestCallback } from '@/shared/useLatestCallback';
import { isIOS } from '@/store/deviceInfo';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { dispatch, getState } from '@/store/storeRef';
import { t } from '@/utils/translate';
import { widgetsActions } from '@/widgets/store';
import { mayLocateAlways } from '@/store/locationReady';
import { alarmAt, isAlarmAt, type FollowedRide } from './alarmAt';

/** In milliseconds, until the previous dialog has closed. */
const PAUSE = 750;

interface Ride {
  passages: RidePassage[];
  line?: Line | null;
  /** Undefined if the traveller isn't in the vehicle. */
  followed?: FollowedRide;
}

/** What the traveller has to confirm or allow before the alarm is set. */
export interface AlarmQuestion {
  about: 'replacing' | 'location' | 'notifications' | 'nothing';
  passage: RidePassage;
}

/** Sets, replaces and clears the stop alarm. */
export const useStopAlarm = ({ passages, line, followed }: Ride) => {
  const { presentMessage } = useNotificationManager();
  const alarm = useAppSelector(getActiveStopNotification);
  const [question, setQuestion] = useState<AlarmQuestion>();

  const tell = (state: 'active' | 'inactive') =>
    presentMessage({
      id: STOP_NOTIFICATION_START_ID,
      title: t(`follow_your_ride_stop_notification_${state}_ios_title`),
      message: t(`follow_your_ride_stop_notification_${state}_${isIOS() ? 'ios' : 'android'}_message`),
    });

  const set = useLatestCallback((passage: RidePassage) => {
    const state = getState();
    if (!mayLocateAlways(state)) return setQuestion({ about: 'location', passage });
    if (!preferencesSelectors.hasNotificationPermission(state)) {
      return setQuestion({ about: 'notifications', passage });
    }
    const next = followed && alarmAt(passage, { passages, followed, line });
    if (!next) return;
    dispatch(setActiveStopNotification(next));
    const { tripId, vehicleNumber } = next;
    if (line) dispatch(widgetsActions.setFollowYourRideWidgetBeacon({ line, tripId, vehicleNumber }));
    tell('active');
  });

  // The permission may also be given outside the dialog, for example in the settings.
  const hasPlace = useAppSelector(mayLocateAlways);
  const mayNotify = useAppSelector(preferencesSelectors.hasNotificationPermission);
  const answered = { replacing: false, location: hasPlace, notifications: mayNotify, nothing: true };
  const isAnswered = question && answered[question.about];
  useEffect(() => {
    if (!question || !isAnswered) return;
    const timer = setTimeout(() => {
      setQuestion(undefined);
      set(question.passage);
    }, PAUSE);
    return () => clearTimeout(timer);
  }, [question, isAnswered, set]);

  const onAlertPressed = useLatestCallback((passage: RidePassage) => {
    if (!alarm) return set(passage);
    if (!followed || !isAlarmAt(passage, followed, alarm)) {
      return setQuestion({ about: 'replacing', passage });
    }
    dispatch(clearActiveStopNotification());
    // On Android two messages in quick succession would overlap.
    if (isIOS()) tell('inactive');
    else setTimeout(() => !getActiveStopNotification(getState()) && tell('inactive'), 1000);
  });

  return {
    alarm,
    onAlertPressed,
    question: isAnswered ? undefined : question,
    onReplace: () => question && setQuestion({ ...question, about: 'nothing' }),
    onDismiss: () => setQuestion(undefined),
  };
};
