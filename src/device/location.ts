import * as Location from 'expo-location';
import * as TaskManager from 'expo-task-manager';
import type { Position, WatchOptions } from './types/location';

export type { Position, WatchOptions };

const BACKGROUND_TASK = 'positions';
const backgroundListeners = new Set<(position: Position) => void>();

/** The app has its own dialogs for disabled location services; Android would add another one to each request. */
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

// Must be defined when this file is loaded: the system may start the app only for this task.
TaskManager.defineTask<{ locations?: Location.LocationObject[] }>(BACKGROUND_TASK, async ({ data }) => {
  // In the background they come late and several at once, and a stop may lie between them.
  for (const location of data?.locations ?? []) {
    backgroundListeners.forEach(listener => listener(positionOf(location)));
  }
  // The task survives a restart of the app, after which there are no listeners.
  await stopWhenUnheard();
});

/** Reads a new position. Rejects without permission, without location services or without a result. */
export const getCurrentPosition = async (): Promise<Position> =>
  positionOf(await Location.getCurrentPositionAsync(exact));

/** Calls the listener with each new position until the returned function is called. */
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
    // Android would accept the watch and never report anything, even after they are switched on.
    if (!(await Location.hasServicesEnabledAsync())) throw new Error('The location services are off');
    await Location.startLocationUpdatesAsync(BACKGROUND_TASK, {
      ...options,
      // After some minutes in a traffic jam iOS would stop reporting positions, and not start again by itself.
      pausesUpdatesAutomatically: false,
      foregroundService: { notificationTitle: inBackground.title, notificationBody: inBackground.body },
    });
  } catch (error) {
    stop();
    throw error;
  }
  return stop;
};
