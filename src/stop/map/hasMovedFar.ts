import type { MapCoordinate } from '@/shared/MapView';
import { distanceBetween } from '@/utils/distanceBetween';

/** Whether the map was moved so far, for what it shows, that other stops come into view. */
export const hasMovedFar = (from: MapCoordinate, to: MapCoordinate & { longitudeDelta: number }) =>
  distanceBetween(from, to) > (to.longitudeDelta * 100) / 3;
