import type { Moment } from '../types';

/** What somebody has made happen by hand. */
export interface Incidents {
  cancelled: Set<string>;
  /** Seconds by ride. */
  delays: Map<string, number>;
  /** The moment of the last sign of life by vehicle. */
  silent: Map<string, Moment>;
}

export const createIncidents = (): Incidents => ({
  cancelled: new Set(),
  delays: new Map(),
  silent: new Map(),
});
