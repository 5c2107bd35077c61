import * as Location from 'expo-location';
import * as TaskManager from 'expo-task-manager';
import type { Position, WatchOptions } from './types/location';

export type { Position, WatchOptions };

const BACKGROUND_TASK = 'positions';
const backgroundListeners = new Set<(position: Position) => void>();

/** The app has dialogs of its own for a phone that does not tell where it is: Android must not add another each time. */
const exact = { accuracy: Location.Accuracy.High, mayShowUserSettingsDialog: false };

const positionOf = ({ coords }: Location.LocationObject): Position => ({
  latitude: coords.latitude,
  longitude: coords.longitude,
  accuracy: coords.accuracy ?? undefined,
});

const stopWhenUnheard = async () => {
  if (backgroundListeners.size > 0) return;
  await Location.stopLocationUpdatesAsync(BACKGROUND_TASK).catch(() => undefined);
};

// The system may start the app for this task alone, so it has to be known as soon as this file is loaded.
TaskManager.defineTask<{ locations?: Location.LocationObject[] }>(BACKGROUND_TASK, async ({ data }) => {
  const latest = data?.locations?.at(-1);
  if (latest) backgroundListeners.forEach(listener => listener(positionOf(latest)));
  // The task outlives an app that was closed meanwhile, and would go on for nobody.
  await stopWhenUnheard();
});

/** One fresh fix. Fails without permission, without location services, or when the phone finds no position. */
export const getCurrentPosition = async (): Promise<Position> =>
  positionOf(await Location.getCurrentPositionAsync(exact));

/** Follows the phone until the function it answers with is called. */
export const watchPosition = async (
  listener: (position: Position) => void,
  { distance = 10, inBackground }: WatchOptions = {},
): Promise<() => void> => {
  const options = { ...exact, distanceInterval: distance };
  if (!inBackground) {
    const subscription = await Location.watchPositionAsync(options, location =>
      listener(positionOf(location)),
    );
    return () => subscription.remove();
  }
  const stop = () => {
    backgroundListeners.delete(listener);
    void stopWhenUnheard();
  };
  backgroundListeners.add(listener);
  try {
    await Location.startLocationUpdatesAsync(BACKGROUND_TASK, {
      ...options,
      foregroundService: { notificationTitle: inBackground.title, notificationBody: inBackground.body },
    });
  } catch (error) {
    stop();
    throw error;
  }
  return stop;
};
