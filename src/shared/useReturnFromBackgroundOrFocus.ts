import { useEffect, useRef } from 'react';
import { useIsLookedAt } from '@/navigation/useIsLookedAt';
import { createLogger } from '@/utils/logger';
import { useLatestCallback } from './useLatestCallback';

const logger = createLogger('useReturnFromBackgroundOrFocus');

/** Calls back whenever the screen becomes visible again, but not the first time. */
export const useReturnFromBackgroundOrFocus = (callback?: () => unknown) => {
  const isSeen = useIsLookedAt();
  const wasSeen = useRef(true);

  const comeBack = useLatestCallback(() => {
    try {
      callback?.();
    } catch (error) {
      logger.debug('What was to follow the return failed', error);
    }
  });
  useEffect(() => {
    if (isSeen && !wasSeen.current) comeBack();
    wasSeen.current = isSeen;
  }, [isSeen, comeBack]);
};
