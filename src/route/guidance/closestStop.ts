import type { Coordinate, RouteResultStep, RouteStation, RouteStop } from '@/backend/graphqlOperations';
import { getLocation } from '@/store/location';
import { distanceBetween } from '@/utils/distanceBetween';
import { createLogger } from '@/utils/logger';
import { isHere, toPlace } from '@/signs/places';
import type { RouteInput } from '../types';

type Point = Pick<Coordinate, 'lt' | 'ln'>;

export interface ClosestStop {
  /** The index of the step; the number of steps means the route's own start or end. */
  index: number;
  /** In metres. */
  distance: number;
  type:
    | 'departureStop'
    | 'intermediateStops'
    | 'arrivalStop'
    | 'departureStation'
    | 'intermediateStations'
    | 'arrivalStation';
  /** The index among the intermediate stops. */
  intermediateIndex?: number;
}

const logger = createLogger('RoutePanel/utils');

/** In metres, in a straight line. */
export const getDistanceBetweenCoords = (from: Point, to: Point) =>
  distanceBetween(toPlace(from), toPlace(to)) * 1000;

interface Candidate extends Omit<ClosestStop, 'distance'> {
  coordinate: Point;
}

const listStops = (
  index: number,
  [departure, between, arrival]: [ClosestStop['type'], ClosestStop['type'], ClosestStop['type']],
  first: RouteStop | RouteStation | null | undefined,
  middle: readonly (RouteStop | RouteStation)[] | null | undefined,
  last: RouteStop | RouteStation | null | undefined,
): Candidate[] =>
  [
    { stop: first, type: departure },
    ...(middle ?? []).map((stop, intermediateIndex) => ({ stop, type: between, intermediateIndex })),
    { stop: last, type: arrival },
  ].flatMap(({ stop, ...rest }) =>
    stop?.coordinate ? [{ ...rest, index, coordinate: stop.coordinate }] : [],
  );

const stopsOf = (step: RouteResultStep, index: number): Candidate[] => {
  switch (step.__typename) {
    case 'BusStep':
    case 'TramStep':
      return listStops(
        index,
        ['departureStop', 'intermediateStops', 'arrivalStop'],
        step.departureStop,
        step.intermediateStops,
        step.arrivalStop,
      );
    case 'TrainStep':
    case 'MetroStep':
      return listStops(
        index,
        ['departureStation', 'intermediateStations', 'arrivalStation'],
        step.departureStation,
        step.intermediateStations,
        step.arrivalStation,
      );
    default:
      return [];
  }
};

/**
 * The place of the route nearest to the traveller: a stop, or the start or end. If the route starts or ends at the
 * current location, `startedAt` is used: the traveller's position when the guidance started.
 */
export const getClosestStop = async (
  steps: RouteResultStep[],
  { departure, arrival }: Pick<RouteInput, 'departure' | 'arrival'>,
  startedAt?: Point,
): Promise<ClosestStop | undefined> => {
  try {
    const { latitude, longitude } = await getLocation();
    const here = { lt: latitude, ln: longitude };
    const endOf = ({ coordinate }: RouteInput['departure']) =>
      isHere(coordinate) ? (startedAt ?? coordinate) : coordinate;
    const candidates: Candidate[] = [
      ...steps.flatMap(stopsOf),
      { index: steps.length, type: 'departureStop', coordinate: endOf(departure) },
      { index: steps.length, type: 'arrivalStop', coordinate: endOf(arrival) },
    ];
    return candidates
      .map(({ coordinate, ...stop }) => ({ ...stop, distance: getDistanceBetweenCoords(here, coordinate) }))
      .reduce((nearest, stop) => (stop.distance < nearest.distance ? stop : nearest));
  } catch (error) {
    logger.error('location not available, not able to set currentLocation marker in route', error);
    return undefined;
  }
};
