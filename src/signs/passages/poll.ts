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
  /** May fail: then the cards keep what they have until the next time. */
  fetchPassages: (stopIds: string[]) => Promise<NextStopPassages[] | null | undefined>;
  getInterval: () => number;
}

const logger = createLogger('StopPassagesProvider');

/** A screen adds its cards one by one: one request, not one for each, once no more are coming. */
const SETTLE_TIME = 250;

/** Asks again and again for the next departures of all stops that somebody listens for, in one request. */
export const createPassagesPoll = ({ fetchPassages, getInterval }: Options) => {
  let listeners: Listener[] = [];
  let interval = getInterval();
  /** Only the fetch that began last may deliver and go on. */
  let generation = 0;
  let settling: ReturnType<typeof setTimeout> | undefined;
  let nextCycle: ReturnType<typeof setTimeout> | undefined;

  const deliver = (answer: NextStopPassages[]) => {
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

  const settle = () => {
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
    settle();
    return () => {
      logger.debug('Unsubscribing for', { stopId, id });
      listeners = listeners.filter(listener => listener.id !== id);
      settle();
      if (!listeners.length) stop();
    };
  };

  const forceRefresh = () => {
    listeners.forEach(({ onPassagesUpdate }) => onPassagesUpdate(undefined));
    if (listeners.length) void fetchAll();
  };

  return { registerPassagesListener, forceRefresh };
};
