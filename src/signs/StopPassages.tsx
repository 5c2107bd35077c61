import { createContext, useContext, useEffect, useLayoutEffect, useState, type ReactNode } from 'react';
import { getApolloClient } from '@/backend/apollo';
import { NextStopPassagesDocument, type StopPassage } from '@/backend/graphqlOperations';
import { getConfig, getRealtimeStopUpdateInterval } from '@/config/remoteConfig';
import { useNetworkInfo } from '@/shared/useNetworkInfo';
import { useRetryOnReconnect } from '@/shared/useRetryOnReconnect';
import { useIsLookedAt } from '@/navigation/useIsLookedAt';
import { getFirstPassages, takeFirstPassages } from './firstPassages';
import { createPassagesPoll } from './passages/poll';

type Poll = ReturnType<typeof createPassagesPoll>;

/** The default, without a provider, never has departures. */
export const StopPassagesContext = createContext<Poll>({
  registerPassagesListener: () => () => {},
  forceRefresh: () => {},
  refresh: () => {},
  getLatest: () => undefined,
});
StopPassagesContext.displayName = 'StopPassagesContext';

const fetchPassages = async (stopIds: string[]) => {
  const first = await takeFirstPassages(stopIds)?.catch(() => undefined);
  if (first) return first;
  const { data } = await getApolloClient().query({
    query: NextStopPassagesDocument,
    variables: { input: { stopIds } },
    fetchPolicy: 'no-cache',
  });
  return data?.nextStopPassages;
};

/** Polls the departures of all visible stop cards, in one request. */
export const StopPassagesProvider = ({ children }: { children?: ReactNode }) => {
  const [poll] = useState(() =>
    createPassagesPoll({ fetchPassages, getInterval: () => getRealtimeStopUpdateInterval(getConfig()) }),
  );
  useRetryOnReconnect(poll.refresh);
  return <StopPassagesContext value={poll}>{children}</StopPassagesContext>;
};

/** In milliseconds: how long departures are shown without a newer answer. */
const FRESH_TIME = 30_000;

interface Held {
  stopId: string;
  passages?: StopPassage[];
  /** When they were received. */
  at: number;
}

/** The held departures, unless they are too old or for another stop. */
const useFresh = (stopId: string, held?: Held) => {
  const isLookedAt = useIsLookedAt();
  const { isConnected } = useNetworkInfo();
  const [stale, setStale] = useState<Held>();

  // In a layout effect and by the clock, since timers stand still while the phone sleeps: old departures must not appear
  // when the traveller comes back.
  useLayoutEffect(() => {
    if (!held?.passages || held === stale) return;
    const expire = () => setStale(held);
    const left = FRESH_TIME - Math.abs(Date.now() - held.at);
    if (left <= 0) return expire();
    const timer = setTimeout(expire, left);
    return () => clearTimeout(timer);
  }, [held, stale, isLookedAt]);

  return isConnected && held?.stopId === stopId && held !== stale ? held.passages : undefined;
};

/** The next departures of a stop while its screen is visible; undefined while they are unknown or too old. */
export const useStopPassages = ({ stopId, disabled = false }: { stopId: string; disabled?: boolean }) => {
  const { registerPassagesListener } = useContext(StopPassagesContext);
  const isLookedAt = useIsLookedAt();
  const [held, setHeld] = useState<Held>(() => ({
    stopId,
    passages: getFirstPassages(stopId),
    at: Date.now(),
  }));
  const isListening = isLookedAt && !disabled;

  useEffect(() => {
    if (!isListening) return;
    return registerPassagesListener(stopId, passages => setHeld({ stopId, passages, at: Date.now() }));
  }, [isListening, stopId, registerPassagesListener]);

  return useFresh(stopId, held);
};

/** What the pressed card has shown, with which the stop's screen begins. */
export const useCardPassages = (stopId: string) => {
  const { getLatest } = useContext(StopPassagesContext);
  const [held] = useState(() => getLatest(stopId));
  return useFresh(stopId, held);
};
