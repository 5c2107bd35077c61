import { expoModule } from './expo';
import { machine, onAndroid } from './machine';
import { doingNothing } from './nothing';
import { statusOf } from './permissions';

interface Content {
  title?: string;
  body?: string;
  data?: unknown;
}
interface Notification {
  identifier: string;
  content: Content;
  /** Without a moment it is shown at once. */
  trigger: { type: string; timestamp?: number } | null;
}

let scheduled: Notification[] = [];
let shown: Notification[] = [];

export const shownNotifications = () => shown.map(({ content }) => content);

const without = (notifications: Notification[], id: string) =>
  notifications.filter(({ identifier }) => identifier !== id);

const show = (notification: Notification) => {
  if (!scheduled.includes(notification)) return;
  scheduled = without(scheduled, notification.identifier);
  if (statusOf('notifications') === 'granted')
    shown = [...without(shown, notification.identifier), notification];
};

const schedule = async (identifier: string, content: Content, trigger: Notification['trigger']) => {
  const notification = { identifier, content, trigger };
  scheduled = [...without(scheduled, identifier), notification];
  machine.wait(Math.max(0, (trigger?.timestamp ?? 0) - Date.now()), () => show(notification));
  return identifier;
};

const emitter = expoModule({
  getLastNotificationResponse: () => null,
  clearLastNotificationResponse: () => undefined,
});

/** Taps the shown notification whose title begins with this text. */
export const tapNotification = (title: string) => {
  const notification = shown.find(({ content }) => content.title?.startsWith(title));
  if (!notification) return false;
  shown = without(shown, notification.identifier);
  emitter.emit('onDidReceiveNotificationResponse', {
    actionIdentifier: 'expo.modules.notifications.actions.DEFAULT',
    notification: { date: Date.now(), request: notification },
  });
  return true;
};

export const notificationModules = {
  ExpoNotificationScheduler: expoModule({
    getAllScheduledNotificationsAsync: async () => scheduled,
    scheduleNotificationAsync: schedule,
    cancelScheduledNotificationAsync: async (id: string) => void (scheduled = without(scheduled, id)),
    cancelAllScheduledNotificationsAsync: async () => void (scheduled = []),
  }),
  ExpoNotificationPresenter: expoModule({
    getPresentedNotificationsAsync: async () => shown,
    dismissNotificationAsync: async (id: string) => void (shown = without(shown, id)),
    dismissAllNotificationsAsync: async () => void (shown = []),
  }),
  ExpoNotificationsEmitter: emitter,
  ExpoNotificationsHandlerModule: expoModule(doingNothing('handleNotificationAsync')),
  ExpoNotificationChannelManager: onAndroid(
    expoModule({ setNotificationChannelAsync: async (id: string, channel: object) => ({ id, ...channel }) }),
  ),
  // The app uses none of these, but the library loads them all.
  ExpoNotificationChannelGroupManager: onAndroid(expoModule({})),
  ExpoTopicSubscriptionModule: onAndroid(expoModule({})),
  ExpoBackgroundNotificationTasksModule: expoModule({}),
  ExpoNotificationCategoriesModule: expoModule({}),
  ExpoBadgeModule: expoModule({}),
  ExpoPushTokenManager: expoModule({}),
  NotificationsServerRegistrationModule: expoModule(doingNothing('getRegistrationInfoAsync')),
};
