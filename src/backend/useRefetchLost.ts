import { useEffect, useEffectEvent } from 'react';

interface Answer {
  error?: Error;
  refetch: () => Promise<unknown>;
}

/** When `arrived` changes, the connection works again: refetches a query that has failed. */
export const useRefetchLost = (arrived: unknown, { error, refetch }: Answer) => {
  const askAgain = useEffectEvent(() => {
    if (error) refetch().catch(() => undefined);
  });
  useEffect(() => {
    if (arrived) askAgain();
  }, [arrived]);
};
