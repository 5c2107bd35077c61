import type { Coordinate, Line, RidePassage } from '@/backend/graphqlOperations';
import type { MapCoordinate, PearlCord } from '@/map/MapView';
import { isNotServed } from '@/signs/departures';
import { placeOf, toPlace } from '@/signs/places';
import { isPresent } from '@/utils/typeGuards';
import { getPearlCordColorFromColors } from '../../pearlCordColor';

const INTERRUPTED = '#D91712';

const placesOf = (passages: RidePassage[]) => passages.map(({ stop }) => placeOf(stop)).filter(isPresent);

const toMarker = (coordinate: MapCoordinate) => ({ coordinate });

interface Course {
  line?: Line | null;
  passages: RidePassage[];
  patternActual: Coordinate[];
  detourPatterns: Coordinate[][];
  isRideCancelled: boolean;
}

/** The lines to draw: the part that a detour skips, and above it the actual course. */
export const cordsOf = ({ line, passages, patternActual, detourPatterns, isRideCancelled }: Course) => {
  const [first, last] = [passages[0], passages.at(-1)].map(passage => placeOf(passage?.stop));
  const detours = detourPatterns.map((points, index): PearlCord => ({
    coordinates: points.map(toPlace),
    markers: index
      ? []
      : placesOf(passages.filter(isNotServed)).map(coordinate => ({ coordinate, visual: 'ALERT' })),
    tintColor: INTERRUPTED,
    dotted: true,
  }));
  const way: PearlCord = {
    coordinates: patternActual.map(toPlace),
    directionArrows: true,
    markers: placesOf(passages.slice(1, -1).filter(passage => !isNotServed(passage))).map(toMarker),
    tintColor: isRideCancelled ? INTERRUPTED : getPearlCordColorFromColors(line?.colors),
    dotted: isRideCancelled,
    startMarker: first && toMarker(first),
    endMarker: last && { coordinate: last, hideFlagWhenZoomed: true },
  };
  return [...detours, way];
};

/** The vehicle's next stop, if it has a position. */
export const findNextStop = (passages: RidePassage[]) =>
  passages.findIndex(({ stop, isHighlighted }) => isHighlighted && stop?.coordinate);

interface Sight {
  passages: RidePassage[];
  vehicle?: MapCoordinate;
  /** The stop at which the traveller waits. */
  focusedStopId?: string;
}

/**
 * The places that must be visible: the vehicle, its next stop and the traveller's stop if it is still ahead. Without
 * a vehicle, all stops.
 */
export const placesToShow = ({ passages, vehicle, focusedStopId }: Sight): MapCoordinate[] => {
  if (!vehicle) return placesOf(passages);
  const next = findNextStop(passages);
  if (next < 0) return [vehicle];
  const ahead = passages.slice(next);
  const focused = ahead.find(({ stop }) => stop && stop.id === focusedStopId);
  return [...placesOf([ahead[0]!, ...(focused ? [focused] : [])]), vehicle];
};
