import { useState } from 'react';
import { useIsLookedAt } from '@/navigation/useIsLookedAt';
import type { Visualisation } from '@/signs/dateTimeStrings';
import { safeParseISO } from '@/utils/dateUtils';

interface Moment {
  /** The screen's parameter when the moment was set. */
  timestamp?: string;
  date: Date;
  mode: Visualisation;
}

/** A past moment, as in an old link, means now. */
const startFrom = (timestamp?: string): Moment => {
  const now = new Date();
  const wanted = safeParseISO(timestamp);
  return wanted && wanted > now
    ? { timestamp, date: wanted, mode: 'date' }
    : { timestamp, date: now, mode: 'now' };
};

/** The moment whose departures a stop shows: at first that of the screen's parameters, then the chosen one. */
export const useMoment = (timestamp?: string) => {
  const [moment, setMoment] = useState(() => startFrom(timestamp));
  // A link can open the same stop for another moment.
  if (moment.timestamp !== timestamp) setMoment(startFrom(timestamp));
  const { date, mode } = moment;
  /** Lets "now" follow the clock. A chosen time that has passed becomes "now". */
  const followClock = () => {
    const now = new Date();
    if (mode === 'now' || date < now) setMoment({ timestamp, date: now, mode: 'now' });
  };
  const isLookedAt = useIsLookedAt();
  const [wasLookedAt, setWasLookedAt] = useState(isLookedAt);
  // Not in an effect: the board's own effect, which runs first, requests the departures of this moment.
  if (wasLookedAt !== isLookedAt) {
    setWasLookedAt(isLookedAt);
    if (isLookedAt) followClock();
  }
  return {
    date,
    mode,
    /** Undefined for "now", which changes all the time. */
    chosen: mode === 'now' ? undefined : date,
    choose: (chosen: Date, chosenMode: Visualisation) =>
      setMoment({ timestamp, date: chosen, mode: chosenMode }),
    followClock,
  };
};

export type StopMoment = ReturnType<typeof useMoment>;
