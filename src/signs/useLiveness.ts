import { useLayoutEffect, useState } from 'react';
import { useIsLookedAt } from '@/navigation/useIsLookedAt';
import { useNetworkInfo } from '@/shared/useNetworkInfo';

const LOOK_EVERY = 10_000;

/**
 * Whether departures received at `date` are still being refreshed, else how many minutes old they are. Those that have
 * missed two refreshes are old even while a new request runs, such as after the phone was in the pocket.
 */
export const useLiveness = (date: Date | undefined, hasFailed: boolean, updateInterval: number) => {
  const isLookedAt = useIsLookedAt();
  const { isConnected } = useNetworkInfo();
  const isRefreshed = isConnected && !hasFailed;
  const [minutes, setMinutes] = useState<number>();
  // In a layout effect, so that old times never appear as live ones.
  useLayoutEffect(() => {
    if (!date) return;
    const look = () => {
      const age = Date.now() - date.getTime();
      setMinutes(isRefreshed && age <= 2 * updateInterval ? undefined : Math.floor(age / 60_000));
    };
    look();
    const timer = setInterval(look, LOOK_EVERY);
    return () => clearInterval(timer);
  }, [date, isRefreshed, isLookedAt, updateInterval]);
  return { isLive: minutes === undefined, minutes: minutes ?? 0 };
};
