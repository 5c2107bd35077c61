import type { ActiveStopNotification } from '@/notifications/stopAlarm';
import { t } from '@/utils/translate';

export const rideOf = ({ vehicleNumber, tripId, lineId }: ActiveStopNotification) => ({
  vehicleNumber,
  tripId,
  lineId,
});

export const arrivalOf = ({ stop }: ActiveStopNotification) => ({
  title: t('stop_notification_title'),
  message: t('stop_notification_message', { stopName: stop.name ?? '' }),
});

/** For an alarm that can't ring any more. */
export const endOf = ({ stop }: ActiveStopNotification) => ({
  title: t('stop_notification_ended_title'),
  message: t('stop_notification_ended_message', { stopName: stop.name ?? '' }),
});

/** A notification that opens the ride when it is tapped. */
export const noticeOf = (alarm: ActiveStopNotification, textOf: typeof arrivalOf) => ({
  ...textOf(alarm),
  userInfo: { type: 'stopNotification', ...rideOf(alarm) } as const,
});
