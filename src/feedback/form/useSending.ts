import { useState } from 'react';
import { appVersion } from '@/config/appVersion';
import { BUILD, SENTRY_DSN } from '@/config/buildConfig';
import { sendFeedback, type Feedback } from '@/device/feedback';
import { getRequestFault } from '@/shared/errorMessages';
import { getReporter } from '@/telemetry/bugReporter';
import { createLogger } from '@/utils/logger';
import type { TextKey } from '@/utils/translate';

const logger = createLogger('FeedbackForm');
const service = { dsn: SENTRY_DSN, release: appVersion, environment: BUILD };

/** Sends the message, and returns the state of that. */
export const useSending = () => {
  const [step, setStep] = useState<'writing' | 'sending' | 'sent'>('writing');
  const [fault, setFault] = useState<TextKey>();

  const send = async (kind: Feedback['kind'], message: string) => {
    setStep('sending');
    setFault(undefined);
    const { user, attributes } = getReporter();
    try {
      await sendFeedback(service, { kind, message, from: user, attributes });
      setStep('sent');
    } catch (error) {
      logger.warn('The message was not sent', error);
      setFault(getRequestFault(error));
      setStep('writing');
    }
  };
  const begin = () => {
    setStep('writing');
    setFault(undefined);
  };
  return { step, fault, send, begin };
};
