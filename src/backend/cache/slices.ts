import { untilIdle } from '@/utils/untilIdle';

/** How long one piece of a long work may hold up the screen, in milliseconds. */
const SLICE = 8;

/** Gives a function to await between the steps of a long work: it lets the screen go first now and then. */
export const createSlices = () => {
  let start = 0;
  return async () => {
    if (performance.now() - start < SLICE) return;
    await untilIdle();
    start = performance.now();
  };
};
