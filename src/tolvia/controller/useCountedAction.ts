import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useLatestCallback } from '@/shared/useLatestCallback';
import { useLoadCount } from '../loadTolvia';

interface State<Result> {
  result?: Result;
  error?: Error;
  loading: boolean;
  /** The number of completed attempts, successful or not. */
  nbOfRetries: number;
}

/** An action that can be repeated, but never runs twice at the same time. */
export const useCountedAction = <Args extends unknown[], Result>(
  action: (...args: Args) => Promise<Result>,
) => {
  const [state, setState] = useState<State<Result>>({ loading: false, nbOfRetries: 0 });
  const isRunning = useRef(false);
  const run = useLatestCallback(async (...args: Args) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setState(({ result, nbOfRetries }) => ({ result, nbOfRetries, loading: true }));
    let outcome: Pick<State<Result>, 'result' | 'error'>;
    try {
      outcome = { result: await action(...args) };
    } catch (error) {
      outcome = { error: error as Error };
    }
    isRunning.current = false;
    setState(({ nbOfRetries }) => ({ ...outcome, loading: false, nbOfRetries: nbOfRetries + 1 }));
  });
  return { ...state, run };
};

interface Attempts {
  isDue: boolean;
  loading: boolean;
  nbOfRetries: number;
  maxRetries: number;
  interval: number;
  attempt: () => void;
}

/**
 * Makes the first attempt at once and repeats it after an interval. After the last attempt, each call of `loadTolvia`
 * starts one more.
 */
export const useAttempts = ({ isDue, loading, nbOfRetries, maxRetries, interval, attempt }: Attempts) => {
  const start = useEffectEvent(attempt);
  useEffect(() => {
    if (!isDue || loading || nbOfRetries >= maxRetries) return undefined;
    const timer = setTimeout(() => start(), nbOfRetries ? interval : 0);
    return () => clearTimeout(timer);
  }, [isDue, loading, nbOfRetries, maxRetries, interval]);

  const loadCount = useLoadCount();
  const startAgain = useEffectEvent(() => {
    if (isDue && nbOfRetries >= maxRetries) attempt();
  });
  useEffect(() => startAgain(), [loadCount]);
};
