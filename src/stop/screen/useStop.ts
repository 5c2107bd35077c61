import { useEffect, useEffectEvent, useState } from 'react';
import { getApolloClient } from '@/backend/apollo';
import { useLastAnswer } from '@/backend/useLastAnswer';
import { StopDocument, useStopQuery } from '@/backend/graphqlOperations';
import { wait } from '@/utils/wait';
import { getFirstStop, stopVariables } from '../firstStop';

/** In milliseconds. The GraphQL client is slow to start, so the first departures are rendered before it is used. */
const HEAD_START = 100;

/** The stop of a screen. For the app's first screen it was requested during the start. */
export const useStop = (stopId: string, date: Date) => {
  const variables = stopVariables(stopId, date);
  const [first] = useState(() => getFirstStop(stopId));
  const [isTakenOver, setTakenOver] = useState(!first);
  const answer = useStopQuery({
    variables,
    skip: !isTakenOver,
    fetchPolicy: stopId === first?.stopId ? 'cache-first' : 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  });

  const takeOver = useEffectEvent(async () => {
    const [answer] = await Promise.all([first?.stop.answer, wait(HEAD_START)]);
    getApolloClient().writeQuery({ query: StopDocument, variables, data: answer });
  });
  useEffect(() => {
    if (!first) return;
    takeOver()
      .catch(() => undefined) // the client sends the request again
      .finally(() => setTakenOver(true));
  }, [first]);

  // When another day is chosen, the old data stays until the new data has arrived.
  const stop = useLastAnswer(stopId, (answer.data ?? first?.stop.data)?.stop);
  const isMissing = !stop && isTakenOver && !answer.loading;
  return { stop, answer, isMissing };
};
