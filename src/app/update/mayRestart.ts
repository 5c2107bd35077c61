import { isPaying } from '@/adyen/payAlone';
import { getActiveStopNotification } from '@/notifications/stopAlarm';
import type { RootState } from '@/store/state';

/** A restart would end the stop alarm, which isn't saved, and an open payment. */
export const mayRestart = (state: RootState) => !isPaying() && !getActiveStopNotification(state);
