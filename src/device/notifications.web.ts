import type { LocalNotification, NotificationLook, ScheduledNotification } from './types/notifications';
import { checkNotifications } from './permissions';
import { recordAction, onPhoneTap, phone, type Reminder } from './simulated/phone';

export type { LocalNotification, NotificationLook, ScheduledNotification };

// Browsers limit a timer to 24 days, so longer ones are set again each day.
const MAX_DELAY = 24 * 60 * 60 * 1000;
const timers = new Map<string, ReturnType<typeof setTimeout>>();

const withId = ({ id = crypto.randomUUID(), ...rest }: LocalNotification): ScheduledNotification => ({
  ...rest,
  id: String(id),
});
const notificationOf = ({ id, title, message, userInfo }: Reminder): ScheduledNotification => ({
  id,
  title,
  message,
  userInfo,
});
const without = <Item extends { id: string }>(items: Item[], id: string | number) =>
  items.filter(item => item.id !== String(id));

/** Shows the browser's own notification, besides the one in the simulated phone. */
const showInBrowser = ({ id, title, message }: ScheduledNotification) => {
  if (!('Notification' in window) || Notification.permission !== 'granted') return;
  try {
    const shown = new Notification(title ?? message, { body: title && message, tag: id });
    shown.addEventListener('click', () => {
      window.focus();
      shown.close();
      phone.tapNotification(id);
    });
  } catch {
    // Browsers on Android only allow this in service workers.
  }
};

const show = async (notification: ScheduledNotification) => {
  const { status } = await checkNotifications();
  if (status !== 'granted') return;
  recordAction('notified', [notification.title, notification.message].filter(Boolean).join(': '));
  phone.change({ notifications: [...without(phone.state.notifications, notification.id), notification] });
  showInBrowser(notification);
};

const wait = (reminder: Reminder) => {
  clearTimeout(timers.get(reminder.id));
  const remaining = reminder.due - Date.now();
  const ring = () => {
    if (remaining > MAX_DELAY) return wait(reminder);
    timers.delete(reminder.id);
    phone.change({ reminders: without(phone.state.reminders, reminder.id) });
    return void show(notificationOf(reminder));
  };
  timers.set(reminder.id, setTimeout(ring, Math.min(remaining, MAX_DELAY)));
};

export const createNotificationChannel = async (_look: NotificationLook): Promise<boolean> => true;

export const presentLocalNotification = async (notification: LocalNotification): Promise<string> => {
  const shown = withId(notification);
  await show(shown);
  return shown.id;
};

/** Only shown while a page of the app is open. */
export const scheduleLocalNotification = async (
  notification: LocalNotification,
  date: Date,
): Promise<string> => {
  const reminder = { ...withId(notification), due: date.getTime() };
  phone.change({ reminders: [...without(phone.state.reminders, reminder.id), reminder] });
  wait(reminder);
  return reminder.id;
};

export const cancelScheduledNotification = async (id: string | number): Promise<void> => {
  clearTimeout(timers.get(String(id)));
  phone.change({ reminders: without(phone.state.reminders, id) });
};

export const removeDeliveredNotification = async (id: string | number): Promise<void> =>
  phone.change({ notifications: without(phone.state.notifications, id) });

export const getScheduledNotifications = async (): Promise<ScheduledNotification[]> =>
  phone.state.reminders.map(notificationOf);

export const addNotificationTapListener = (listener: (notification: ScheduledNotification) => void) =>
  onPhoneTap(listener);

export const getInitialNotification = async (): Promise<ScheduledNotification | null> => {
  const { openedBy } = phone.state;
  // Cleared after it was read, so that a reload counts as a normal start.
  if (openedBy) phone.change({ openedBy: null });
  return openedBy;
};

// Reminders that fell due while no page was open are dropped: a late "time to leave" would mislead.
const [waiting, missed] = [true, false].map(isAhead =>
  phone.state.reminders.filter(({ due }) => due > Date.now() === isAhead),
);
if (missed?.length) phone.change({ reminders: waiting });
waiting?.forEach(wait);
