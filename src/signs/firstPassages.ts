import { askDirectly } from '@/backend/askDirectly';
import {
  NextStopPassagesDocument,
  type NextStopPassagesQuery,
  type NextStopPassagesQueryVariables,
} from '@/backend/graphqlOperations';

type Answer = NextStopPassagesQuery['nextStopPassages'];

const FRESH_FOR = 10_000;

interface First {
  time: number;
  stopIds: string[];
  answer: Promise<Answer>;
  /** The answer, once it is there. */
  passages?: Answer;
}
let first: First | undefined;

const fresh = () => (first && Date.now() - first.time < FRESH_FOR ? first : undefined);

/** Asks for the departures on the first screen's cards while the app still starts. */
export const askForFirstPassages = async (stopIds: string[]) => {
  const asked = askDirectly<NextStopPassagesQuery, NextStopPassagesQueryVariables>(NextStopPassagesDocument, {
    input: { stopIds },
  }).then(({ nextStopPassages }) => nextStopPassages);
  const own: First = { time: Date.now(), stopIds, answer: asked };
  first = own;
  own.passages = await asked;
};

/** For the first render of a card. */
export const getFirstPassages = (stopId: string) =>
  fresh()?.passages?.find(stop => stop.stopId === stopId)?.passages ?? undefined;

/** In place of the first fetch of all cards; later ones ask the server. */
export const takeFirstPassages = (stopIds: string[]) => {
  const held = fresh();
  first = undefined;
  return held && stopIds.every(id => held.stopIds.includes(id)) ? held.answer : undefined;
};
