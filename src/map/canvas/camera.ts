import type { EdgePadding, MapCoordinate, MapRegion } from './types';

/** West, south, east, north. */
export type Bounds = [number, number, number, number];

export interface Size {
  width: number;
  height: number;
}

export const boundsOfRegion = ({ latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion): Bounds => [
  longitude - longitudeDelta / 2,
  latitude - latitudeDelta / 2,
  longitude + longitudeDelta / 2,
  latitude + latitudeDelta / 2,
];

export const regionOfBounds = ([west, south, east, north]: Bounds): MapRegion => ({
  latitude: (south + north) / 2,
  longitude: (west + east) / 2,
  latitudeDelta: north - south,
  longitudeDelta: east - west,
});

/** In degrees: the smallest area that is shown for a single point. */
const MIN_SPAN = 0.0004;

const rangeOf = (values: number[]) => {
  const [low, high] = [Math.min(...values), Math.max(...values)];
  const missing = Math.max(0, MIN_SPAN - (high - low)) / 2;
  return [low - missing, high + missing] as const;
};

export const boundsAround = (coordinates: MapCoordinate[]): Bounds | undefined => {
  if (!coordinates.length) return undefined;
  const [south, north] = rangeOf(coordinates.map(({ latitude }) => latitude));
  const [west, east] = rangeOf(coordinates.map(({ longitude }) => longitude));
  return [west, south, east, north];
};

/** Adds this part of the area's size on every side. */
export const widen = ([west, south, east, north]: Bounds, part: number): Bounds => {
  const [x, y] = [(east - west) * part, (north - south) * part];
  return [west - x, south - y, east + x, north + y];
};

export const contains = ([west, south, east, north]: Bounds, { latitude, longitude }: MapCoordinate) =>
  longitude >= west && longitude <= east && latitude >= south && latitude <= north;

export const containsBounds = (outer: Bounds, [west, south, east, north]: Bounds) =>
  contains(outer, { latitude: south, longitude: west }) &&
  contains(outer, { latitude: north, longitude: east });

/** In points: the width of the whole world at zoom level 0. */
const WORLD = 512;

/** How far a place is from another one on the screen, in points. */
export const pointsBetween = (from: MapCoordinate, to: MapCoordinate, zoom: number) => {
  const perDegree = (WORLD * 2 ** zoom) / 360;
  return {
    right: (to.longitude - from.longitude) * perDegree,
    up: ((to.latitude - from.latitude) * perDegree) / Math.cos((from.latitude * Math.PI) / 180),
  };
};

/**
 * Moves the area so that a box around a point becomes visible; undefined if it already is. The box is in points on
 * the screen.
 */
export const moveToShow = (
  bounds: Bounds,
  view: Size,
  { latitude, longitude }: MapCoordinate,
  box: EdgePadding,
): Bounds | undefined => {
  const [west, south, east, north] = bounds;
  const [width, height] = [(east - west) / view.width, (north - south) / view.height];
  const [x, y] = [(longitude - west) / width, (north - latitude) / height];
  // If the box is larger than the view, its upper left corner is shown.
  const right = Math.max(box.left - x, Math.min(0, view.width - box.right - x));
  const down = Math.max(box.top - y, Math.min(0, view.height - box.bottom - y));
  if (!right && !down) return undefined;
  return [west - right * width, south + down * height, east - right * width, north + down * height];
};

const MIN_ROOM = 0.25;

/** Reduces the padding, in proportion, where it would leave no room for the content. */
export const clampPadding = (padding: EdgePadding, { width, height }: Size): EdgePadding => {
  const part = (sum: number, length: number) => Math.min(1, (length * (1 - MIN_ROOM)) / Math.max(sum, 1));
  const across = part(padding.left + padding.right, width);
  const along = part(padding.top + padding.bottom, height);
  return {
    top: padding.top * along,
    bottom: padding.bottom * along,
    left: padding.left * across,
    right: padding.right * across,
  };
};
