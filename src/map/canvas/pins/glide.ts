import type { MapCoordinate } from '../types';

export interface Place extends MapCoordinate {
  heading: number;
}

/** Degrees: farther than any vehicle drives between two reports, so that it is set down there. */
const FARTHEST = 0.01;

export const isNear = (from: Place, to: Place) =>
  Math.abs(from.latitude - to.latitude) < FARTHEST && Math.abs(from.longitude - to.longitude) < FARTHEST;

/** Turns the shorter way round; the result may lie beyond 360 degrees. */
const turn = (from: number, to: number, part: number) =>
  from + (((((to - from + 180) % 360) + 360) % 360) - 180) * part;

/** Where a vehicle is after a part of its way between two reports. */
export const placeBetween = (from: Place, to: Place, part: number): Place => ({
  latitude: from.latitude + (to.latitude - from.latitude) * part,
  longitude: from.longitude + (to.longitude - from.longitude) * part,
  // It has turned before it has arrived.
  heading: turn(from.heading, to.heading, Math.min(1, part * 2)),
});
