import {
  LARGE_DISTANCE_CIRCLE_WALK_TIME_MINS,
  SHORT_DISTANCE_CIRCLE_WALK_TIME_MINS,
  type MapCoordinate,
} from '@/map/MapView';
import { getWalkingSpeed } from '@/route/store';
import { createSelector } from '@/store/createSelector';
import { preferencesSelectors } from '@/store/preferences';
import { getState } from '@/store/storeRef';

/** In metres per second. */
const speeds = { slow: 0.7, normal: 1.1, fast: 1.6 };

const METRES_PER_DEGREE = 111_320;

const radiiAt = (speed: keyof typeof speeds) => {
  const radius = (minutes: number) => Math.round(minutes * 60 * (speeds[speed] ?? speeds.normal));
  return {
    shortDistanceRadius: radius(SHORT_DISTANCE_CIRCLE_WALK_TIME_MINS),
    longDistanceRadius: radius(LARGE_DISTANCE_CIRCLE_WALK_TIME_MINS),
  };
};

/** Distances walked in five and in ten minutes, in metres. */
export const getDistanceCirclesRadii = () => radiiAt(getWalkingSpeed(getState()));

/** Undefined if they are switched off. */
export const getShownDistanceCircles = createSelector(
  state => [preferencesSelectors.shouldShowDistanceCircles(state), getWalkingSpeed(state)],
  (isShown, speed) => (isShown ? radiiAt(speed) : undefined),
);

/** The map region that contains a circle of this radius, in metres. */
export const calculateCoordinateSpan = ({ latitude }: MapCoordinate, radius: number) => ({
  latitudeDelta: (2 * radius) / METRES_PER_DEGREE,
  longitudeDelta: (2 * radius) / (METRES_PER_DEGREE * Math.cos((latitude * Math.PI) / 180)),
});
