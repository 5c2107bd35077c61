import type { MapCoordinate } from './MapView';

interface Frame {
  /** Height divided by width. */
  aspect: number;
  /** Whether the panel covers half of the map or only its lower edge. */
  isHalfCovered: boolean;
  /** In degrees: the smallest area that is shown. */
  minArea: MapCoordinate;
}

const FACTOR = 4.5;

/** The lowest and highest value, moved apart if they are too close. */
const reach = (values: number[], minSpan: number) => {
  const [from, to] = [Math.min(...values), Math.max(...values)];
  const missing = Math.max(0, minSpan - (to - from)) / 2;
  return { from: from - missing, to: to + missing, span: to - from + 2 * missing, given: to - from };
};

/** The corners of an area that a map must show so that the given places are visible above the panel. */
export const frameAbovePanel = (
  places: MapCoordinate[],
  { aspect, isHalfCovered, minArea }: Frame,
): MapCoordinate[] => {
  if (!places.length) return [];
  const across = reach(
    places.map(({ longitude }) => longitude),
    minArea.longitude,
  );
  const along = reach(
    places.map(({ latitude }) => latitude),
    minArea.latitude,
  );
  const isWide = across.given > along.given / aspect;
  const factor = isWide ? Math.max(across.span / along.span, FACTOR) : FACTOR;
  const below = isHalfCovered ? Math.max(along.span * factor, minArea.latitude * 1.5) : along.span * 0.5;
  return [
    { latitude: along.from - along.span * 0.1, longitude: across.from - across.span * 0.1 },
    { latitude: along.to + along.span * 0.1, longitude: across.to + across.span * 0.1 },
    { latitude: along.from - below, longitude: across.to },
  ];
};
