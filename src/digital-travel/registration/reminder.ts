import { getConfig, getRevisionNotificationDelayInSeconds } from '@/config/remoteConfig';
import { cancelScheduledNotification, removeDeliveredNotification } from '@/device/notifications';
import { DIGITAL_TRAVEL_REVISION_ID } from '@/notifications/ids';
import { t } from '@/utils/translate';
import type { Notifications } from './feedback';

/** After boarding without a vehicle: it may be found a little later. */
export const remindToSearchAgain = ({ scheduleNotification }: Notifications) =>
  scheduleNotification({
    id: DIGITAL_TRAVEL_REVISION_ID,
    title: t('digital_travel_scan_again_title'),
    message: t('digital_travel_scan_again_message'),
    date: new Date(Date.now() + getRevisionNotificationDelayInSeconds(getConfig()) * 1000),
  });

/** Also removes a reminder that is already shown. */
export const withdrawReminder = () =>
  Promise.all([
    cancelScheduledNotification(DIGITAL_TRAVEL_REVISION_ID),
    removeDeliveredNotification(DIGITAL_TRAVEL_REVISION_ID),
  ]);
