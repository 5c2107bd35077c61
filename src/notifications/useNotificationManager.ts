import { useMemo } from 'react';
import * as phone from '@/device/notifications';
import { announceForAccessibility } from '@/device/screenReader';
import { useAppState } from '@/device/useAppState';
import { vibrate } from '@/device/vibration';
import { isIOS } from '@/store/deviceInfo';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { createLogger } from '@/utils/logger';
import { banner } from './notice/notices';
import { openNotification, type UserInfo } from './openNotification';
import { showSnackbarMessage } from './showSnackbarMessage';

const logger = createLogger('Notifications');

export interface NotificationManagerNotification {
  id?: number | string;
  title?: string;
  message: string;
  userInfo?: UserInfo;
  /** Called when the banner in the app is tapped. */
  onPress?: () => void;
}

interface PlannedNotification {
  id: number | string;
  title: string;
  message: string;
  date: Date;
}

const report = (error: unknown) => logger.error('The phone did not take the notification', error);

/** Delayed: screen readers skip announcements that come together with a change of the screen. */
const announce = (text: string) => setTimeout(() => announceForAccessibility(text), 10);

const showInPhone = ({ id, title, message, userInfo }: NotificationManagerNotification) => {
  logger.info('Presenting notification as native notification');
  phone.presentLocalNotification({ id, title, message, userInfo: { ...userInfo } }).catch(report);
};

const showInApp = ({ title, message, userInfo, onPress }: NotificationManagerNotification) => {
  logger.info('Presenting notification as in-app notification');
  vibrate(isIOS() ? 200 : 500);
  banner.show({
    heading: title || message,
    text: title && message,
    onPress,
    onLongPress: userInfo && (() => openNotification(userInfo)),
  });
  announce(title ? `${title}\n${message}` : message);
};

/** Without exact alarms reminders could come late, so none are scheduled. */
const planner = (isAllowed: boolean) => {
  const mayPlan = (action: string) => {
    if (!isAllowed) logger.error(`Not allowed to ${action}`);
    return isAllowed;
  };
  return {
    scheduleNotification: (notification: PlannedNotification) => {
      logger.info(`Schedule push notification : ${JSON.stringify(notification)}`);
      if (!mayPlan('schedule notification')) return;
      const { id, title, message, date } = notification;
      phone.scheduleLocalNotification({ id, title, message, userInfo: { id, title } }, date).catch(report);
    },
    cancelNotification: (id: number | string) => {
      logger.info(`canceling push notification with id : ${id}`);
      if (mayPlan('cancel notification')) phone.cancelScheduledNotification(id).catch(report);
    },
    getLocalScheduledNotifications: async () =>
      mayPlan('get scheduled notifications') ? phone.getScheduledNotifications() : [],
  };
};

const removeNotification = (id: number | string) => {
  logger.info(`clearing delivered notification with id ${id}`);
  phone.removeDeliveredNotification(id).catch(report);
};

/** Notifications and messages in the app, now or at a later time. */
export const useNotificationManager = () => {
  const isActive = useAppState() === 'active';
  const mayPlan = useAppSelector(preferencesSelectors.hasScheduleExactAlarmPermission);
  return useMemo(() => {
    const presentNotification = (notification: NotificationManagerNotification) => {
      logger.info(`Presenting push notification : ${JSON.stringify(notification)}`);
      if (isActive) showInApp(notification);
      else showInPhone(notification);
    };
    /** Shows a short confirmation. */
    const presentMessage = (notification: NotificationManagerNotification) => {
      if (isIOS()) return presentNotification(notification);
      showSnackbarMessage(notification.message);
      announce(notification.message);
    };
    return { presentNotification, presentMessage, removeNotification, ...planner(mayPlan) };
  }, [isActive, mayPlan]);
};
