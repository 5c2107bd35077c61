import type { Moment } from '../types';

/** Changes made by `/control`. */
export interface Incidents {
  cancelled: Set<string>;
  /** In seconds, by ride. */
  delays: Map<string, number>;
  /** The time of the last report, by vehicle. */
  silent: Map<string, Moment>;
}

export const createIncidents = (): Incidents => ({
  cancelled: new Set(),
  delays: new Map(),
  silent: new Map(),
});
