import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { getApolloClient } from '@/backend/apollo';
import {
  StopDocument,
  type Stop,
  type StopQuery,
  type StopQueryVariables,
} from '@/backend/graphqlOperations';
import { wait } from '@/utils/wait';
import { getFirstStop, stopVariables } from '../firstStop';

type Query = { query: typeof StopDocument; variables: StopQueryVariables };
type Answer = { to: Query; stop?: Stop | null; error?: Error };

/** The client takes long to get going: the first departures are painted before it has to. */
const HEAD_START = 100;

/** The stop of a screen: at once what is known of it, then what the server says, and whatever changes in it. */
export const useStop = (stopId: string, date: Date) => {
  const { timestamp } = stopVariables(stopId, date).input;
  const query = useMemo<Query>(
    () => ({ query: StopDocument, variables: { input: { stopId, timestamp } } }),
    [stopId, timestamp],
  );
  // The stop that the app opens with was asked for while it started.
  const [first, setFirst] = useState(() => getFirstStop(stopId)?.stop);
  const answered = useRef<Query>(undefined);
  const known = useMemo(
    () => (first ? first.data : getApolloClient().readQuery<StopQuery, StopQueryVariables>(query)),
    [first, query],
  );
  const [answer, setAnswer] = useState<Answer>();
  const [attempt, setAttempt] = useState(0);

  useEffect(() => {
    if (!first) return;
    const takeOver = async () => {
      const [data] = await Promise.all([first.answer, wait(HEAD_START)]);
      getApolloClient().writeQuery<StopQuery, StopQueryVariables>({ ...query, data });
      answered.current = query;
    };
    void takeOver()
      .catch(() => undefined) // the client asks again
      .finally(() => setFirst(undefined));
    // oxlint-disable-next-line react-hooks/exhaustive-deps -- the answer is to the first question, whatever was asked since
  }, [first]);

  useEffect(() => {
    if (first) return;
    const subscription = getApolloClient()
      .watchQuery<StopQuery, StopQueryVariables>({
        ...query,
        fetchPolicy: answered.current === query ? 'cache-first' : 'cache-and-network',
      })
      .subscribe({
        next: ({ data }) => setAnswer({ to: query, stop: data?.stop }),
        error: (error: Error) => setAnswer(last => ({ ...(last?.to === query && last), to: query, error })),
      });
    return () => subscription.unsubscribe();
  }, [first, query, attempt]);

  const retry = useCallback(() => {
    answered.current = undefined;
    setAttempt(count => count + 1);
  }, []);

  const current = answer?.to === query ? answer : undefined;
  return { stop: current?.stop ?? known?.stop, error: current?.error, retry };
};
