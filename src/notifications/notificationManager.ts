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

/** Runs once, before anything is drawn. It asks for no permission. */
export const init = () => {
  createNotificationChannel({ channelId: 'ravelo', channelName: 'Ravelo', color: '#2B3034' }).then(
    isCreated => console.log(`createChannel returned '${isCreated}'`),
    error => logger.error('The notification channel could not be created', error),
  );
  addNotificationTapListener(handleNotification);
};

/** For the moment when screens can be opened: the notification whose tap started the app may lead to one. */
export const handleInitialNotification = async () => {
  try {
    const data = (await getInitialNotification())?.userInfo as UserInfo | undefined;
    if (data && isRevision(data)) openRevision();
  } catch (error) {
    logger.error('The notification that started the app could not be read', error);
  }
};
