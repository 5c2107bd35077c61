import { askDirectly } from '@/backend/askDirectly';
import { NextStopPassagesDocument, type NextStopPassagesQuery } from '@/backend/graphqlOperations';

type Answer = NextStopPassagesQuery['nextStopPassages'];

const FRESH_FOR = 10_000;

interface First {
  time: number;
  stopIds: string[];
  answer: Promise<Answer>;
  /** Set when the answer has arrived. */
  passages?: Answer;
}
let first: First | undefined;

const fresh = () => (first && Date.now() - first.time < FRESH_FOR ? first : undefined);

/** Requests the departures for the first screen's cards while the app is still starting. */
export const askForFirstPassages = async (stopIds: string[]) => {
  const asked = askDirectly(NextStopPassagesDocument, { input: { stopIds } }).then(
    ({ nextStopPassages }) => nextStopPassages,
  );
  const own: First = { time: Date.now(), stopIds, answer: asked };
  first = own;
  own.passages = await asked;
};

/** For a card's first render. */
export const getFirstPassages = (stopId: string) =>
  fresh()?.passages?.find(stop => stop.stopId === stopId)?.passages ?? undefined;

/** Replaces the first fetch of all cards. */
export const takeFirstPassages = (stopIds: string[]) => {
  const held = fresh();
  first = undefined;
  return held && stopIds.every(id => held.stopIds.includes(id)) ? held.answer : undefined;
};
