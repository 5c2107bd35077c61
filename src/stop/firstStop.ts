import { getApolloClient } from '@/backend/apollo';
import {
  StopDocument,
  StopTimetableDocument,
  type StopQuery,
  type StopQueryVariables,
  type StopTimetableQuery,
  type StopTimetableQueryVariables,
} from '@/backend/graphqlOperations';
import { startOfDayInBelgium } from '@/utils/dateUtils';

const FRESH_FOR = 10_000;

/** What is asked about a stop on a day; the answer counts for all of it. */
export const stopVariables = (stopId: string, date: Date): StopQueryVariables => ({
  input: { stopId, timestamp: startOfDayInBelgium(date).toISOString() },
});

interface Asked {
  stopId: string;
  time: number;
  answer: Promise<StopTimetableQuery>;
  /** The answer, once it is there. */
  data?: StopTimetableQuery;
}
let asked: Asked | undefined;

/** Asks for the stop that the app opens with and for its departures, while the rest of it still starts. */
export const askForFirstStop = async (stopId: string) => {
  const variables = { input: { stopId, date: new Date().toISOString(), fetchReason: 'INITIAL' as const } };
  const answer = getApolloClient()
    .query<StopTimetableQuery, StopTimetableQueryVariables>({
      query: StopTimetableDocument,
      variables,
      fetchPolicy: 'no-cache',
    })
    .then(({ data }) => data);
  const mine: Asked = { stopId, time: Date.now(), answer };
  asked = mine;
  // Its name and lines wait in the cache. Should they fail to come, the screen asks again.
  const stop = getApolloClient()
    .query<StopQuery, StopQueryVariables>({
      query: StopDocument,
      variables: stopVariables(stopId, new Date()),
      fetchPolicy: 'network-only',
    })
    .catch(() => undefined);
  mine.data = await answer;
  await stop;
};

/** What was asked for the first screen, while it is of any use. */
export const getFirstTimetable = (stopId: string) =>
  asked?.stopId === stopId && Date.now() - asked.time < FRESH_FOR ? asked : undefined;

/** The screen has it now: whoever opens the stop again wants the departures of that moment. */
export const forgetFirstTimetable = () => {
  asked = undefined;
};
