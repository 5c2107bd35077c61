import { addAppStateListener, getAppState } from '@/device/appState';
import { presentLocalNotification, type LocalNotification } from '@/device/notifications';
import { checkNotifications } from '@/device/permissions';
import { tabStorage } from '@/device/storage';
import {
  clearActiveStopNotification,
  isOutdated,
  type ActiveStopNotification,
} from '@/notifications/stopAlarm';
import { dispatch } from '@/store/storeRef';

const KEPT_UNDER = 'stop-alarm';

interface KeptAlarm extends ActiveStopNotification {
  /** Says that the alarm has ended, in the language of that time. */
  notice: LocalNotification;
}

/** An alarm ends with the app. A copy is kept for as long as it can ring, so that the traveller can be told. */
export const keepAlarm = (alarm: KeptAlarm) => tabStorage.set(KEPT_UNDER, JSON.stringify(alarm));

export const forgetAlarm = () => tabStorage.delete(KEPT_UNDER);

/** The alarm that has ended with the app, unless its ride is over or the traveller had left it. Returned only once. */
const takeLostAlarm = () => {
  const text = tabStorage.getString(KEPT_UNDER);
  forgetAlarm();
  try {
    const alarm = JSON.parse(text ?? 'null') as KeptAlarm | null;
    return alarm && !alarm.hasLeft && !isOutdated(alarm) ? alarm : undefined;
  } catch {
    // Damaged data is ignored.
    return undefined;
  }
};

/** Whether the effect runs that triggers alarms. */
let isWatched = false;

/** Tells of a lost alarm in the pocket, where perhaps no screen is shown and no texts are loaded. */
const tellInPocket = async () => {
  if (isWatched || getAppState() !== 'background') return;
  const lost = takeLostAlarm();
  if (!lost) return;
  // At once, since the system may be ending the app.
  void presentLocalNotification(lost.notice);
  // Without the permission nothing was shown, and the next start in the foreground tells it.
  if ((await checkNotifications()).status !== 'granted') keepAlarm(lost);
};

/** Called when the app starts: perhaps in the pocket, for a new position. */
export const followLostAlarm = () => {
  void tellInPocket();
  return addAppStateListener(() => void tellInPocket());
};

/** Called when alarms can ring again. Returns the lost one, of which the traveller must be told. */
export const beginWatch = () => {
  isWatched = true;
  return takeLostAlarm();
};

/** Called when nothing can ring any more: after a fatal error, or when the app is swept away on Android. */
export const endWatch = () => {
  isWatched = false;
  dispatch(clearActiveStopNotification());
  void tellInPocket();
};
