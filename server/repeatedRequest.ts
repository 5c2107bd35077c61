import type { Clock } from './world';

const A_MOMENT = 1500;

/**
 * Whether an equal request at this time was so recent that the new one must be its repetition, by a double press or
 * after a lost answer. Adjusted if the clock runs faster.
 */
export const isRepeatedRequest = (clock: Clock, at: number | undefined, within = A_MOMENT) =>
  at !== undefined && Math.abs(clock.now() - at) < within * Math.max(1, clock.rate());
