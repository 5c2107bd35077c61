import { useIsPast } from './useIsPast';

const FIRST_SCREEN = 1000;

/** Turns true a second after mounting: for parts that can wait, so that the screen's texts render sooner. */
export const useAfterFirstScreen = () => useIsPast(FIRST_SCREEN);

/** Half a second later still, after the map: for parts that are not in view. */
export const useAfterMap = () => useIsPast(1.5 * FIRST_SCREEN);
