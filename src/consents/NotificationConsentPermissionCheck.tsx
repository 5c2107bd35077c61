import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { isNotificationConsentGiven } from '@/store/consents';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { getState } from '@/store/storeRef';
import { NotificationConsentAlert } from './check/NotificationConsentAlert';
import { NotificationPermissionAlert } from './check/NotificationPermissionAlert';
import { updateNotificationsConsent } from './saveConsents';

const { hasNotificationPermission } = preferencesSelectors;

/** The second question comes when the first has had time to leave. */
const PAUSE = 500;

export interface PermissionCheck {
  /** Resolves when the traveller has dealt with all that stands in the way of notifications. */
  checkNotificationConsentPermission: () => Promise<void>;
}

type Question = 'CONSENT' | 'PAUSE' | 'PERMISSION';

const permissionQuestion = () => (hasNotificationPermission(getState()) ? undefined : 'PERMISSION');
const firstQuestion = () => (isNotificationConsentGiven(getState()) ? permissionQuestion() : 'CONSENT');

const settle = (waiting: (() => void)[]) => waiting.splice(0).forEach(resolve => resolve());

/** Shows nothing until it is asked to check whether notifications can reach the traveller. */
export const NotificationConsentPermissionCheck = ({ ref }: { ref?: Ref<PermissionCheck> }) => {
  const [question, setQuestion] = useState<Question>();
  const waiting = useRef<(() => void)[]>([]);
  const finish = () => setQuestion(undefined);

  // It may have been granted in the phone's settings.
  const hasPermission = useAppSelector(hasNotificationPermission);
  if (question === 'PERMISSION' && hasPermission) finish();

  useEffect(() => {
    if (!question) settle(waiting.current);
  }, [question]);
  // Nobody can answer any more once the screen is gone.
  useEffect(() => {
    const { current } = waiting;
    return () => settle(current);
  }, []);

  useImperativeHandle(ref, () => ({
    checkNotificationConsentPermission: () =>
      new Promise(resolve => {
        const first = firstQuestion();
        if (!question && !first) return resolve();
        waiting.current.push(resolve);
        if (!question) setQuestion(first);
      }),
  }));

  const grantConsent = () => {
    updateNotificationsConsent(true);
    setQuestion('PAUSE');
    setTimeout(() => setQuestion(permissionQuestion()), PAUSE);
  };

  return (
    <>
      <NotificationConsentAlert
        isVisible={question === 'CONSENT'}
        onSuccess={grantConsent}
        onCancelPressed={finish}
      />
      <NotificationPermissionAlert
        isVisible={question === 'PERMISSION'}
        onSuccess={finish}
        onCancelPressed={finish}
      />
    </>
  );
};
