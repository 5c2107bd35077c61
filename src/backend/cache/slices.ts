import { untilIdle } from '@/utils/untilIdle';

/** The longest time in milliseconds that one step may block the screen. */
const SLICE = 8;

/** Returns a function to await between the steps of a long calculation, so that the screen can update. */
export const createSlices = () => {
  let start = 0;
  return async () => {
    if (performance.now() - start < SLICE) return;
    await untilIdle();
    start = performance.now();
  };
};
