import { useEffect, useRef, useState } from 'react';
import { createLogger } from '@/utils/logger';

const logger = createLogger('favorites');

export interface Attempt {
  isRunning: boolean;
  hasFailed: boolean;
  start: () => Promise<void>;
  /** Takes note of the failure, which then no longer shows. */
  dismiss: () => void;
}

/** Saves or deletes. Its end is told only to a form that is still open: the screen beneath it must not close. */
export const useAttempt = (run: () => Promise<unknown>, onDone: () => void): Attempt => {
  const [isRunning, setRunning] = useState(false);
  const [hasFailed, setFailed] = useState(false);
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  return {
    isRunning,
    hasFailed,
    start: async () => {
      setFailed(false);
      setRunning(true);
      try {
        await run();
        if (isOpen.current) onDone();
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
