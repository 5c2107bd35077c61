import { useEffect, useEffectEvent } from 'react';
import { useInterval } from '@/shared/sharedHooks';

const CHECK_EVERY = 15_000;

/** Checks at once, whenever one of its grounds changes, and as time passes. */
export const usePredictionCheck = (check: () => void, ...grounds: unknown[]) => {
  const run = useEffectEvent(check);
  useEffect(() => void run(), grounds);
  useInterval(check, CHECK_EVERY);
};
