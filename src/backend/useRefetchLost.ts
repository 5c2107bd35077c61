import { useEffect, useEffectEvent } from 'react';

interface Answer {
  error?: Error;
  refetch: () => Promise<unknown>;
}

/** When `arrived` changes, the connection works again: refetches the queries that have failed. */
export const useRefetchLost = (arrived: unknown, ...answers: Answer[]) => {
  const askAgain = useEffectEvent(() => {
    for (const { error, refetch } of answers) if (error) refetch().catch(() => undefined);
  });
  useEffect(() => {
    if (arrived) askAgain();
  }, [arrived]);
};
