import { useEffect, useEffectEvent } from 'react';

interface Answer {
  error?: Error;
  refetch: () => Promise<unknown>;
}

/** Whenever something has come, asks again for what failed to come beside it. */
export const useRefetchLost = (arrived: unknown, ...answers: Answer[]) => {
  const askAgain = useEffectEvent(() => {
    for (const { error, refetch } of answers) if (error) refetch().catch(() => undefined);
  });
  useEffect(() => {
    if (arrived) askAgain();
  }, [arrived]);
};
