import { watchPosition, type Position } from '@/device/location';
import { keepLocation } from '@/store/location';
import { distanceBetween } from '@/utils/distanceBetween';
import { createLogger } from '@/utils/logger';

const logger = createLogger('Location utils');

type Listener = (position: Position) => void;

/** In metres: other stops are near after such a distance, not before. */
const STEP = 50;

const listeners = new Set<Listener>();
let watch: Promise<() => void> | undefined;
let lastTold: Position | undefined;

const tell = (position: Position) => {
  if (lastTold && distanceBetween(lastTold, position) * 1000 < STEP) return;
  lastTold = position;
  keepLocation(position);
  listeners.forEach(listener => listener(position));
};

/** Tells each place from which the stops around should be looked for anew, while somebody has the updates started. */
export const onNearbyStopsLocation = (listener: Listener) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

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
