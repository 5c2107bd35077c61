import { useState } from 'react';
import { createLogger } from '@/utils/logger';

const logger = createLogger('favorites');

export interface FormSubmit {
  isRunning: boolean;
  hasFailed: boolean;
  start: () => Promise<void>;
  /** Resets the error. */
  dismiss: () => void;
}

/** Saves or deletes, then closes the form. If the traveller has already closed it, nothing else must be closed. */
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
