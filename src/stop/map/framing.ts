import type { MapCoordinate } from '@/shared/MapView';

interface Frame {
  /** Height by width. */
  aspect: number;
  /** The panel covers most of the map, not just its lower edge. */
  isHalfCovered: boolean;
}

const LEAST = { latitude: 0.0003, longitude: 0.00015 };
const LEAST_BELOW = 0.00045;
const FACTOR = 4.5;

/** Both ends of what the values cover, moved apart until they are far enough from each other. */
const reach = (values: number[], least: number) => {
  const [from, to] = [Math.min(...values), Math.max(...values)];
  const missing = Math.max(0, least - (to - from)) / 2;
  return { from: from - missing, to: to + missing, span: to - from + 2 * missing, given: to - from };
};

/**
 * The points that a map must show so that the stops stand above the panel: the corners of a box around them, and one
 * below it that keeps the room of the panel free.
 */
export const pointsToFrame = (stops: MapCoordinate[], { aspect, isHalfCovered }: Frame): MapCoordinate[] => {
  if (!stops.length) return [];
  const across = reach(
    stops.map(({ longitude }) => longitude),
    LEAST.longitude,
  );
  const along = reach(
    stops.map(({ latitude }) => latitude),
    LEAST.latitude,
  );
  const isWide = across.given > along.given / aspect;
  const factor = isWide ? Math.max(across.span / along.span, FACTOR) : FACTOR;
  const below = isHalfCovered ? Math.max(along.span * factor, LEAST_BELOW) : along.span * 0.5;
  return [
    { latitude: along.from - along.span * 0.1, longitude: across.from - across.span * 0.1 },
    { latitude: along.to + along.span * 0.1, longitude: across.to + across.span * 0.1 },
    { latitude: along.from - below, longitude: across.to },
  ];
};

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
