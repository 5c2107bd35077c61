import type { Clock } from './world';

const A_MOMENT = 1500;

/**
 * Whether something happened so short a time ago that the same request is that one again: a second press, or a lost answer
 * asked for anew. On a clock that runs fast a moment is longer.
 */
export const isRepeatedRequest = (clock: Clock, at: number | undefined, within = A_MOMENT) =>
  at !== undefined && Math.abs(clock.now() - at) < within * Math.max(1, clock.rate());
