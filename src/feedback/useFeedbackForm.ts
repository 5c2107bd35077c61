import { useCallback } from 'react';
import { useNotificationManager } from '@/notifications/useNotificationManager';
import { getRequestFault } from '@/shared/errorMessages';
import { showFeedbackDialog } from '@/telemetry/analytics';
import { t } from '@/utils/translate';

/** Returns a function that opens the feedback form, or says why it can't. It resolves with whether the form has opened. */
export const useFeedbackForm = () => {
  const { presentMessage } = useNotificationManager();
  return useCallback(async () => {
    try {
      await showFeedbackDialog();
      return true;
    } catch (error) {
      presentMessage({ message: t(getRequestFault(error)) });
      return false;
    }
  }, [presentMessage]);
};
