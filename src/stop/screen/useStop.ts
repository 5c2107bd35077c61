import { useEffect, useEffectEvent, useState } from 'react';
import { getApolloClient } from '@/backend/apollo';
import { useLastAnswer } from '@/backend/useLastAnswer';
import { StopDocument, useStopQuery } from '@/backend/graphqlOperations';
import { wait } from '@/utils/wait';
import { getFirstStop, stopVariables } from '../firstStop';

/** The client takes long to get going: the first departures are painted before it takes over. */
const HEAD_START = 100;

/** The stop of a screen. The one that the app opens with was asked for while it started. */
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
      .catch(() => undefined) // the client asks again
      .finally(() => setTakenOver(true));
  }, [first]);

  // On another day it stays until the record of that day has come.
  const stop = useLastAnswer(stopId, (answer.data ?? first?.stop.data)?.stop);
  return { stop, answer };
};
