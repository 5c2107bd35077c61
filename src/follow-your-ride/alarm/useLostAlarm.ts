import { useEffect, useEffectEvent } from 'react';
import { getActiveStopNotification } from '@/notifications/stopAlarm';
import { useNotificationManager } from '@/notifications/useNotificationManager';
import { useAppSelector } from '@/store/hooks';
import { beginWatch, endWatch, forgetAlarm, keepAlarm } from '../lostAlarm';
import { endOf, noticeOf } from './notices';

/** Says that the last alarm has ended with the app, and keeps a copy of the current one for the next start. */
export const useLostAlarm = () => {
  const alarm = useAppSelector(getActiveStopNotification);
  const { presentNotification } = useNotificationManager();

  const begin = useEffectEvent(() => {
    const lost = beginWatch();
    // Perhaps the traveller was faster, and has set another one.
    if (lost && !alarm) presentNotification(noticeOf(lost, endOf));
  });
  useEffect(() => {
    begin();
    return endWatch;
  }, []);

  useEffect(() => {
    if (alarm && !alarm.hasShownNotification) keepAlarm({ ...alarm, notice: noticeOf(alarm, endOf) });
    else forgetAlarm();
  }, [alarm]);
};
