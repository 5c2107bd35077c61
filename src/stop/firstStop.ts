import { askDirectly } from '@/backend/askDirectly';
import {
  StopDocument,
  StopTimetableDocument,
  type StopQuery,
  type StopQueryVariables,
  type StopTimetableQuery,
} from '@/backend/graphqlOperations';
import { startOfDayInBelgium } from '@/utils/dateUtils';

const FRESH_FOR = 10_000;

/** The same for the whole day, so that the answer can be reused. */
export const stopVariables = (stopId: string, date: Date): StopQueryVariables => ({
  input: { stopId, timestamp: startOfDayInBelgium(date).toISOString() },
});

interface Asked<Data> {
  answer: Promise<Data>;
  /** Set when the answer has arrived. */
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
  // If it fails, the screen sends its own request.
  answer.then(
    data => (asked.data = data),
    () => undefined,
  );
  return asked;
};

/** Requests the first screen's stop and departures while the app is still starting. */
export const askForFirstStop = async (stopId: string) => {
  const now = new Date();
  const input = { stopId, date: now.toISOString(), fetchReason: 'INITIAL' as const };
  const timetable = askDirectly(StopTimetableDocument, { input });
  const stop = askDirectly(StopDocument, stopVariables(stopId, now));
  first = { stopId, time: now.getTime(), timetable: keep(timetable), stop: keep(stop) };
  await Promise.allSettled([timetable, stop]);
};

/** The requests from the start, unless they are outdated or for another stop. */
export const getFirstStop = (stopId: string) =>
  first?.stopId === stopId && Date.now() - first.time < FRESH_FOR ? first : undefined;

/** Called when the screen has used the answers, since later visits need newer departures. */
export const forgetFirstStop = () => {
  first = undefined;
};
