import { useEffect } from 'react';
import type { ActiveProduct } from '@/backend/graphqlOperations';
import { useNotificationManager } from '@/notifications/useNotificationManager';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { createLogger } from '@/utils/logger';
import { t } from '@/utils/translate';
import { getNotificationIdForTicket, isNotificationIdForActiveTicket } from './expiryNotifications';

const logger = createLogger('ExpiryNotifications');

/** Schedules reminders before tickets expire, also for when the app is closed. */
export const useExpiryNotifications = (tickets: readonly ActiveProduct[]) => {
  const isWanted = useAppSelector(preferencesSelectors.isPushNotificationsEnabledForActiveTickets);
  const manager = useNotificationManager();

  useEffect(() => {
    const keepInStep = async () => {
      const scheduled = await manager.getLocalScheduledNotifications();
      const known = new Set(scheduled.map(({ id }) => String(id)).filter(isNotificationIdForActiveTicket));
      if (!isWanted) {
        known.forEach(manager.cancelNotification);
        return;
      }
      for (const ticket of tickets) {
        const id = getNotificationIdForTicket(ticket);
        const date = new Date(ticket.validUntil ?? '');
        if (!(date.getTime() > Date.now()) || known.has(id)) continue;
        // Tickets that expire together share a reminder.
        known.add(id);
        manager.scheduleNotification({
          id,
          title: t('active_ticket_expired_push_notification_title'),
          message: t('active_ticket_expired_push_notification_description'),
          date,
        });
      }
    };
    keepInStep().catch(error => logger.error('The reminders could not be planned', error));
  }, [tickets, isWanted, manager]);
};
