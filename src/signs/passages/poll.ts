import type { NextStopPassages, StopPassage } from '@/backend/graphqlOperations';
import { createLogger } from '@/utils/logger';
import { randomUUID } from '@/utils/uuid';

type Passages = StopPassage[] | undefined;

interface Listener {
  id: string;
  stopId: string;
  onPassagesUpdate: (passages: Passages) => void;
}

interface Options {
  /** If it rejects, the cards keep their departures until the next fetch. */
  fetchPassages: (stopIds: string[]) => Promise<NextStopPassages[] | null | undefined>;
  getInterval: () => number;
}

const logger = createLogger('StopPassagesProvider');

/** In milliseconds. Waits until no more cards are added, so that they share one request. */
const SETTLE_TIME = 250;

/** Polls the next departures of all registered stops, in one request. */
export const createPassagesPoll = ({ fetchPassages, getInterval }: Options) => {
  let listeners: Listener[] = [];
  let interval = getInterval();
  /** Only the answer of the latest fetch is used. */
  let generation = 0;
  let settling: ReturnType<typeof setTimeout> | undefined;
  let nextCycle: ReturnType<typeof setTimeout> | undefined;
  let latest: { answer: NextStopPassages[]; at: number } | undefined;

  const deliver = (answer: NextStopPassages[]) => {
    latest = { answer, at: Date.now() };
    for (const { stopId, onPassagesUpdate } of listeners) {
      const stop = answer.find(each => each.stopId === stopId);
      if (stop) onPassagesUpdate(stop.passages ?? []);
    }
  };

  const fetchAll = async () => {
    const stopIds = [...new Set(listeners.map(({ stopId }) => stopId))];
    generation += 1;
    const own = generation;
    logger.debug('Fetching passages for stops', stopIds);
    const answer = await fetchPassages(stopIds).catch(() => undefined);
    if (own !== generation) return;
    if (answer) deliver(answer);
    if (own !== generation || !listeners.length) return;
    clearTimeout(nextCycle);
    nextCycle = setTimeout(() => {
      nextCycle = undefined;
      void fetchAll();
    }, interval);
  };

  /** Fetches soon; the cards keep their departures meanwhile. */
  const refresh = () => {
    clearTimeout(settling);
    settling = setTimeout(() => {
      interval = getInterval();
      if (listeners.length) void fetchAll();
    }, SETTLE_TIME);
  };

  const stop = () => {
    generation += 1;
    if (nextCycle === undefined) return;
    logger.debug('Clearing auto refresh timeout');
    clearTimeout(nextCycle);
    nextCycle = undefined;
  };

  const registerPassagesListener = (stopId: string, onPassagesUpdate: Listener['onPassagesUpdate']) => {
    const id = randomUUID().slice(0, 8);
    logger.debug('Subscribing for', { stopId, id });
    listeners = [...listeners, { id, stopId, onPassagesUpdate }];
    refresh();
    return () => {
      logger.debug('Unsubscribing for', { stopId, id });
      listeners = listeners.filter(listener => listener.id !== id);
      refresh();
      if (!listeners.length) stop();
    };
  };

  const forceRefresh = () => {
    latest = undefined;
    listeners.forEach(({ onPassagesUpdate }) => onPassagesUpdate(undefined));
    if (listeners.length) void fetchAll();
  };

  /** What the cards of a stop were given last, and when. */
  const getLatest = (stopId: string) => {
    const stop = latest?.answer.find(each => each.stopId === stopId);
    return stop && { stopId, passages: stop.passages ?? [], at: latest!.at };
  };

  return { registerPassagesListener, forceRefresh, refresh, getLatest };
};
