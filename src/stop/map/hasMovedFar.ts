import type { MapCoordinate } from '@/shared/MapView';

const EARTH_RADIUS = 6371;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** In kilometres. */
const distanceBetween = (a: MapCoordinate, b: MapCoordinate) => {
  const half = (from: number, to: number) => Math.sin(radians(to - from) / 2) ** 2;
  const chord =
    half(a.latitude, b.latitude) +
    Math.cos(radians(a.latitude)) * Math.cos(radians(b.latitude)) * half(a.longitude, b.longitude);
  return 2 * EARTH_RADIUS * Math.asin(Math.sqrt(chord));
};

/** Whether the map was moved so far, for what it shows, that other stops come into view. */
export const hasMovedFar = (from: MapCoordinate, to: MapCoordinate & { longitudeDelta: number }) =>
  distanceBetween(from, to) > (to.longitudeDelta * 100) / 3;
