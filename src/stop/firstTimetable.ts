import { getApolloClient } from '@/backend/apollo';
import {
  StopTimetableDocument,
  type StopTimetableQuery,
  type StopTimetableQueryVariables,
} from '@/backend/graphqlOperations';

const FRESH_FOR = 10_000;

interface Asked {
  stopId: string;
  time: number;
  answer: Promise<StopTimetableQuery>;
  /** The answer, once it is there. */
  data?: StopTimetableQuery;
}
let asked: Asked | undefined;

/** Asks for the departures of the stop that the app opens with, while the rest of it still starts. */
export const askForFirstTimetable = async (stopId: string) => {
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
  mine.data = await answer;
};

/** What was asked for the first screen, while it is of any use. */
export const getFirstTimetable = (stopId: string) =>
  asked?.stopId === stopId && Date.now() - asked.time < FRESH_FOR ? asked : undefined;

/** The screen has it now: whoever opens the stop again wants the departures of that moment. */
export const forgetFirstTimetable = () => {
  asked = undefined;
};
