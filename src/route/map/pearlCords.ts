import type { RouteLineBox, RouteResultStep } from '@/backend/graphqlOperations';
import type { MapCoordinate, PearlCord, PearlCordLabel } from '@/map/MapView';
import { placeOf } from '@/signs/places';
import { t } from '@/utils/translate';
import { isPresent } from '@/utils/typeGuards';
import { decodePolylineToCoords } from './polyline';
import { getProviderLogoForOperator } from '../logos/getProviderLogoForOperator';

interface Options {
  isInDarkMode: boolean;
  /** For the map of a single step, which has no other text. */
  showWalkingCyclingMinutes: boolean;
}

const ON_FOOT = { light: '#555', dark: '#e5e5e5' };

export const hasPolyline = <Step extends RouteResultStep>(step: Step): step is Step & { polyline: string } =>
  'polyline' in step && Boolean(step.polyline);

/** The middle by number of points, which is exact enough for a label. */
export const getMiddleOfPearlCord = (points: MapCoordinate[]): MapCoordinate | undefined => {
  const middle = Math.floor(points.length / 2);
  const [one, other] = [points[middle], points[middle + 1]];
  if (!one || !other) return undefined;
  return {
    latitude: (one.latitude + other.latitude) / 2,
    longitude: (one.longitude + other.longitude) / 2,
  };
};

const stopsOf = (step: RouteResultStep, path: MapCoordinate[]): MapCoordinate[] => {
  switch (step.__typename) {
    case 'BusStep':
    case 'TramStep':
      return [step.departureStop, ...(step.intermediateStops ?? []), step.arrivalStop]
        .map(placeOf)
        .filter(isPresent);
    case 'TrainStep':
    case 'MetroStep':
      return [step.departureStation, ...(step.intermediateStations ?? []), step.arrivalStation]
        .map(placeOf)
        .filter(isPresent);
    case 'WalkingStep':
    case 'OwnBicycleStep':
    case 'SharedBicycleStep':
    case 'SharedScooterStep':
      return [path[0]!, path.at(-1)!];
    default:
      return [];
  }
};

const logoOf = (step: RouteResultStep) =>
  'operator' in step && step.operator ? getProviderLogoForOperator(step.operator) : undefined;

const lineOf = ({ line, backgroundColor, borderColor, textColor }: RouteLineBox) => ({
  label: line ?? '',
  backgroundColor: backgroundColor ?? '',
  borderColor: borderColor ?? '',
  textColor: textColor ?? '',
});

const labelOf = (
  step: RouteResultStep,
  coordinate: MapCoordinate | undefined,
  showsMinutes: boolean,
): PearlCordLabel | undefined => {
  if (!coordinate) return undefined;
  const image = logoOf(step);
  switch (step.__typename) {
    case 'BusStep':
    case 'TramStep':
    case 'MetroStep':
    case 'TrainStep':
      return { type: 'PearlCordLineBoxLabel', coordinate, image, ...lineOf(step.lineBox ?? {}) };
    case 'WalkingStep':
    case 'OwnBicycleStep':
      if (!showsMinutes) return undefined;
      return {
        type: step.__typename === 'WalkingStep' ? 'PearlCordWalkingLabel' : 'PearlCordCyclingLabel',
        coordinate,
        label: `${step.minutes ?? 0} ${t('minutes')}`,
      };
    default:
      return image && { type: 'PearlCordImageLabel', coordinate, image };
  }
};

/** One line for each step with a path, in the step's colour and with its stops. */
export const createPearlCords = (
  steps: RouteResultStep[],
  { isInDarkMode, showWalkingCyclingMinutes }: Options,
): PearlCord[] =>
  steps.flatMap((step, index): PearlCord[] => {
    if (!hasPolyline(step)) return [];
    const { coordinates } = decodePolylineToCoords(step.polyline);
    if (coordinates.length < 2) return [];

    const stops = stopsOf(step, coordinates).map(coordinate => ({ coordinate }));
    const isFirst = index === 0;
    const isLast = index === steps.length - 1;
    const ownColor = 'timelineColor' in step ? step.timelineColor : undefined;
    return [
      {
        coordinates,
        startMarker: isFirst ? stops[0] : undefined,
        endMarker: isLast ? stops.at(-1) : undefined,
        markers: isFirst ? stops.slice(1) : isLast ? stops.slice(0, -1) : stops,
        tintColor: ownColor || (isInDarkMode ? ON_FOOT.dark : ON_FOOT.light),
        label: labelOf(step, getMiddleOfPearlCord(coordinates), showWalkingCyclingMinutes),
        directionArrows: true,
      },
    ];
  });
