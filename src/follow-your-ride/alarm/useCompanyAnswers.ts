import { useEffect, useEffectEvent, useRef } from 'react';
import { getActiveStopNotification, setActiveStopNotification } from '@/notifications/stopAlarm';
import { addLocationListener, type UserLocation } from '@/store/location';
import { dispatch, getState } from '@/store/storeRef';
import { activeStopNotificationValidCheck } from './activeStopNotificationValidCheck';
import type { Answer } from './decide';

/** In milliseconds, between two questions on the way. */
const ASK_PERIOD = 2 * 60_000;

const readAlarm = () => getActiveStopNotification(getState());

/**
 * Asks the company about the vehicle of the alarm whenever the app comes to the foreground, and on the way, since the
 * vehicle may pass the stop, or never get there, without being heard or coming near it.
 */
export const useCompanyAnswers = (isInFront: boolean, onAnswer: (answer: Answer) => void) => {
  // When the answer arrives, the app may have gone to the background.
  const tell = useEffectEvent(onAnswer);
  const askedAt = useRef(0);
  /** Since the last question. */
  const positions = useRef<UserLocation[]>([]);

  const ask = useEffectEvent(async (onTheWay?: UserLocation[]) => {
    const asked = readAlarm();
    const answer = asked && (await activeStopNotificationValidCheck(asked, onTheWay));
    const current = readAlarm();
    // Meanwhile the traveller may have set another alarm.
    if (!answer || current?.timestamp !== asked.timestamp) return;
    const { hasLeft = current.hasLeft } = answer;
    if (hasLeft !== current.hasLeft) {
      dispatch(setActiveStopNotification({ ...current, hasLeft }));
      // Perhaps only an old position said so: the next one is compared at once.
      if (hasLeft) askedAt.current = 0;
    }
    tell(answer);
  });

  useEffect(() => {
    if (isInFront) void ask();
  }, [isInFront]);

  // With a new position, since in the background Android stops all timers, but not the watch of the position.
  const follow = useEffectEvent((position: UserLocation) => {
    if (readAlarm()?.hasShownNotification !== false) return;
    if (Math.abs(Date.now() - askedAt.current) < ASK_PERIOD) return void positions.current.push(position);
    askedAt.current = Date.now();
    positions.current = [position];
    void ask(positions.current);
  });
  useEffect(() => addLocationListener(position => follow(position)), []);
};
