import { askDirectly } from '@/backend/askDirectly';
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

interface Asked<Data> {
  answer: Promise<Data>;
  /** The answer, once it is there. */
  data?: Data;
}

interface FirstStop {
  stopId: string;
  time: number;
  stop: Asked<StopQuery>;
  timetable: Asked<StopTimetableQuery>;
}
let first: FirstStop | undefined;

const keep = <Data>(answer: Promise<Data>) => {
  const asked: Asked<Data> = { answer };
  // Without an answer the screen says so, or asks again.
  answer.then(
    data => (asked.data = data),
    () => undefined,
  );
  return asked;
};

/** Asks for the stop that the app opens with and for its departures, while the rest of it still starts. */
export const askForFirstStop = async (stopId: string) => {
  const now = new Date();
  const input = { stopId, date: now.toISOString(), fetchReason: 'INITIAL' as const };
  const timetable = askDirectly<StopTimetableQuery, StopTimetableQueryVariables>(StopTimetableDocument, {
    input,
  });
  const stop = askDirectly<StopQuery, StopQueryVariables>(StopDocument, stopVariables(stopId, now));
  first = { stopId, time: now.getTime(), timetable: keep(timetable), stop: keep(stop) };
  await Promise.allSettled([timetable, stop]);
};

/** What was asked for the first screen, while it is of any use. */
export const getFirstStop = (stopId: string) =>
  first?.stopId === stopId && Date.now() - first.time < FRESH_FOR ? first : undefined;

/** The screen has it now: whoever opens the stop again wants the departures of that moment. */
export const forgetFirstStop = () => {
  first = undefined;
};
