import { useState } from 'react';
import { createLogger } from '@/utils/logger';

const logger = createLogger('favorites');

export interface FormSubmit {
  isRunning: boolean;
  hasFailed: boolean;
  start: () => Promise<void>;
  /** Takes note of the failure, which then no longer shows. */
  dismiss: () => void;
}

/** Saves or deletes, and closes the form then. One that is closed by that time must not close the screen beneath it. */
export const useFormSubmit = (
  run: () => Promise<unknown>,
  form: { isFocused: () => boolean; goBack: () => void },
): FormSubmit => {
  const [isRunning, setRunning] = useState(false);
  const [hasFailed, setFailed] = useState(false);

  return {
    isRunning,
    hasFailed,
    start: async () => {
      setFailed(false);
      setRunning(true);
      try {
        await run();
        if (form.isFocused()) form.goBack();
      } catch (error) {
        logger.warn('A favorite could not be saved or deleted', error);
        setFailed(true);
      } finally {
        setRunning(false);
      }
    },
    dismiss: () => setFailed(false),
  };
};
