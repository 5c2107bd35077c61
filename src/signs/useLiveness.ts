import { useEffect, useState } from 'react';
import { useNetworkInfo } from '@/shared/useNetworkInfo';

const LOOK_EVERY = 10_000;

/** Whether departures received at `date` are still being refreshed, else how many minutes old they are. */
export const useLiveness = (date: Date | undefined, hasFailed: boolean) => {
  const { isConnected } = useNetworkInfo();
  const isLive = isConnected && !hasFailed;
  const [minutes, setMinutes] = useState(0);
  useEffect(() => {
    if (isLive || !date) return;
    const look = () => setMinutes(Math.floor((Date.now() - date.getTime()) / 60_000));
    look();
    const timer = setInterval(look, LOOK_EVERY);
    return () => {
      clearInterval(timer);
      setMinutes(0);
    };
  }, [isLive, date]);
  return { isLive, minutes };
};
