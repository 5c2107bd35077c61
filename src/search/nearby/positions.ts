import { watchPosition, type Position } from '@/device/location';
import { keepLocation } from '@/store/location';
import { distanceBetween } from '@/utils/distanceBetween';
import { createLogger } from '@/utils/logger';
import { createListeners } from '@/utils/createListeners';

const logger = createLogger('Location utils');

/** In metres: other stops are near after such a distance, not before. */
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

/** Tells each place from which the stops around should be looked for anew, while somebody has the updates started. */
export const onNearbyStopsLocation = listeners.add;

/** Does no harm when they run already. */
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
