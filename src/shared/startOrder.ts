import { useEffect, useState } from 'react';
import { untilIdle } from '@/utils/untilIdle';
import { useIsPast } from './useIsPast';

/**
 * The first screen has priority. Everything else starts in this order, so that it doesn't delay the first departures:
 *
 * 1. `useAfterFirstScreen`: less important parts of the first screen, such as buttons over the map.
 * 2. `useAfterMap`: what isn't visible, such as Bluetooth and the code of the next screens.
 * 3. `useFirstIdle`: requests whose answers aren't shown yet.
 *
 * Outside components, `untilIdle` waits until the app is idle.
 */
const FIRST_SCREEN = 1000;

export const useAfterFirstScreen = () => useIsPast(FIRST_SCREEN);
export const useAfterMap = () => useIsPast(1.5 * FIRST_SCREEN);

let wasIdle = false;

export const useFirstIdle = () => {
  const [isOver, setOver] = useState(wasIdle);
  useEffect(() => {
    if (isOver) return;
    void untilIdle().then(() => {
      wasIdle = true;
      setOver(true);
    });
  }, [isOver]);
  return isOver;
};
