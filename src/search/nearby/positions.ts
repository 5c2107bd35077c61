import { watchPosition, type Position } from '@/device/location';
import { keepLocation } from '@/store/location';
import { distanceBetween } from '@/utils/distanceBetween';
import { createLogger } from '@/utils/logger';
import { createListeners } from '@/utils/createListeners';

const logger = createLogger('Location utils');

/** In metres. After a shorter distance the nearby stops are the same. */
const STEP = 50;

const listeners = createListeners<Position>();
let watch: Promise<() => void> | undefined;
let lastTold: Position | undefined;

const tell = (position: Position) => {
  if (lastTold && distanceBetween(lastTold, position) * 1000 < STEP) return;
  lastTold = position;
  keepLocation(position);
  listeners.call(position);
};

/** Called with each new position for which nearby stops should be loaded. Needs `startNearbyStopsLocations`. */
export const onNearbyStopsLocation = listeners.add;

/** Can be called repeatedly. */
export const startNearbyStopsLocations = () => {
  if (watch) return;
  const started = watchPosition(position => watch === started && tell(position), { distance: STEP });
  watch = started;
  started.catch(error => {
    logger.info('The traveller cannot be followed', error);
    if (watch === started) watch = undefined;
  });
};

export const stopNearbyStopsLocations = () => {
  watch?.then(
    stop => stop(),
    () => undefined,
  );
  watch = undefined;
};
