import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { DIALOG_CLOSE_MS } from '@/shared/dialogClosed';
import { isNotificationConsentGiven } from '@/store/consents';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { getState } from '@/store/storeRef';
import { NotificationConsentAlert } from './check/NotificationConsentAlert';
import { NotificationPermissionAlert } from './check/NotificationPermissionAlert';
import { updateNotificationsConsent } from './saveConsents';

const { hasNotificationPermission } = preferencesSelectors;

export interface PermissionCheck {
  /** Resolves when the traveller has answered all necessary dialogs. */
  checkNotificationConsentPermission: () => Promise<void>;
}

type Question = 'CONSENT' | 'PAUSE' | 'PERMISSION';

const permissionQuestion = () => (hasNotificationPermission(getState()) ? undefined : 'PERMISSION');
const firstQuestion = () => (isNotificationConsentGiven(getState()) ? permissionQuestion() : 'CONSENT');

const settle = (waiting: (() => void)[]) => waiting.splice(0).forEach(resolve => resolve());

/** Renders the dialogs that are needed for notifications, when `checkNotificationConsentPermission` is called. */
export const NotificationConsentPermissionCheck = ({ ref }: { ref?: Ref<PermissionCheck> }) => {
  const [question, setQuestion] = useState<Question>();
  const waiting = useRef<(() => void)[]>([]);
  const finish = () => setQuestion(undefined);

  // The permission may have been given in the phone's settings.
  const hasPermission = useAppSelector(hasNotificationPermission);
  if (question === 'PERMISSION' && hasPermission) finish();

  useEffect(() => {
    if (!question) settle(waiting.current);
  }, [question]);
  // Resolves the check when the component unmounts, since its dialogs can no longer be answered.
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
    setTimeout(() => setQuestion(permissionQuestion()), DIALOG_CLOSE_MS);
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
