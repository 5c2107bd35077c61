import {
  addNotificationTapListener,
  createNotificationChannel,
  getInitialNotification,
  type ScheduledNotification,
} from '@/device/notifications';
import { createLogger } from '@/utils/logger';
import { isRevision, openNotification, openRevision, type UserInfo } from './openNotification';

const logger = createLogger('Notifications');

export const handleNotification = (notification?: Pick<ScheduledNotification, 'userInfo'>) => {
  if (notification?.userInfo) openNotification(notification.userInfo as UserInfo);
};

/** Called once, before the first render. Doesn't ask for permission. */
export const init = () => {
  createNotificationChannel({ channelId: 'ravelo', channelName: 'Ravelo', color: '#2B3034' }).then(
    isCreated => console.log(`createChannel returned '${isCreated}'`),
    error => logger.error('The notification channel could not be created', error),
  );
  addNotificationTapListener(handleNotification);
};

/** Called once the navigation is ready: the notification that started the app may open a screen. */
export const handleInitialNotification = async () => {
  try {
    const data = (await getInitialNotification())?.userInfo as UserInfo | undefined;
    if (data && isRevision(data)) openRevision();
  } catch (error) {
    logger.error('The notification that started the app could not be read', error);
  }
};
