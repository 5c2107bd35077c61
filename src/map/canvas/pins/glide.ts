import type { MapCoordinate } from '../types';

export interface Place extends MapCoordinate {
  heading: number;
}

/** In degrees. Longer distances between two reports are not animated. */
const MAX_DISTANCE = 0.01;

export const isNear = (from: Place, to: Place) =>
  Math.abs(from.latitude - to.latitude) < MAX_DISTANCE &&
  Math.abs(from.longitude - to.longitude) < MAX_DISTANCE;

/** Turns the shorter way; the result may exceed 360 degrees. */
const turn = (from: number, to: number, part: number) =>
  from + (((((to - from + 180) % 360) + 360) % 360) - 180) * part;

/** The position after a part (0 to 1) of the way between two reports. */
export const placeBetween = (from: Place, to: Place, part: number): Place => ({
  latitude: from.latitude + (to.latitude - from.latitude) * part,
  longitude: from.longitude + (to.longitude - from.longitude) * part,
  // The turn takes half of the time.
  heading: turn(from.heading, to.heading, Math.min(1, part * 2)),
});
