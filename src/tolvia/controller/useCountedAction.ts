import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useLatestCallback } from '@/shared/useLatestCallback';
import { useVisits } from '../visits';

interface State<Result> {
  result?: Result;
  error?: Error;
  loading: boolean;
  /** How many attempts have ended, well or not. */
  nbOfRetries: number;
}

/** Something that may have to be tried several times, but never twice at once. */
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
  most: number;
  interval: number;
  attempt: () => void;
}

/**
 * The first attempt comes at once, each further one some time after the one before has ended. When they are used up, each
 * look at the tickets is worth one more.
 */
export const useAttempts = ({ isDue, loading, nbOfRetries, most, interval, attempt }: Attempts) => {
  const start = useEffectEvent(attempt);
  useEffect(() => {
    if (!isDue || loading || nbOfRetries >= most) return undefined;
    const timer = setTimeout(() => start(), nbOfRetries ? interval : 0);
    return () => clearTimeout(timer);
  }, [isDue, loading, nbOfRetries, most, interval]);

  const visits = useVisits();
  const startAgain = useEffectEvent(() => {
    if (isDue && nbOfRetries >= most) attempt();
  });
  useEffect(() => startAgain(), [visits]);
};
