import type { Clock } from './clock';
import { createClock } from './clock';
import type { World } from './types';

export type * from './types';
export { createClock, type Clock } from './clock';
export { encodePolyline } from './flexiblePolyline';

/** Lays out the whole world; the same seed gives the same one. */
export function createWorld(seed = 1, clock: Clock = createClock()): World {
  throw new Error(`The world ${seed} is not laid out yet at ${clock.now()}`);
}
