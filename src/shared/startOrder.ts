import { useEffect, useState } from 'react';
import { untilIdle } from '@/utils/untilIdle';
import { useIsPast } from './useIsPast';

/**
 * What the first screen shows comes before all else. The rest of the app starts in this order, so that it takes no time
 * from the first departures:
 *
 * 1. `useAfterFirstScreen`: what belongs to the screen but can be missed for a moment, such as buttons over the map.
 * 2. `useAfterMap`: what is not in view, such as Bluetooth and the files of the next screens.
 * 3. `useFirstIdle`: requests that nothing on the screen waits for.
 *
 * Outside components `untilIdle` waits until there is nothing else to do at that moment.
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
