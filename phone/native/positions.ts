import { isInFront } from './appState';
import { expoModule } from './expo';
import { machine } from './machine';
import { answerOf, requestFromExpo, statusOf } from './permissions';

export interface Position {
  latitude: number;
  longitude: number;
}

/** In the middle of the simulated town. */
let position: Position = { latitude: 50.8503, longitude: 4.3517 };
let hasServices = true;

export const getPosition = () => position;
export const setLocationServices = (areOn: boolean) => void (hasServices = areOn);

const readingAt = (place: Position) => ({
  coords: { ...place, accuracy: 10, altitude: 0, altitudeAccuracy: 1, heading: 0, speed: 0 },
  timestamp: Date.now(),
});
const reading = () => readingAt(position);

const locate = async () => {
  if (statusOf('location') !== 'granted') throw new Error('The app may not know the position');
  if (!hasServices) throw new Error('The location services are off');
  return reading();
};

const watches = new Set<number>();
/** The task that gets positions even in the background. */
let backgroundTask: string | undefined;

const location = expoModule({
  hasServicesEnabledAsync: async () => hasServices,
  getProviderStatusAsync: async () => ({ locationServicesEnabled: hasServices }),
  getForegroundPermissionsAsync: async () => answerOf(statusOf('location')),
  getBackgroundPermissionsAsync: async () => answerOf(statusOf('locationAlways')),
  requestForegroundPermissionsAsync: () => requestFromExpo('location'),
  requestBackgroundPermissionsAsync: () => requestFromExpo('locationAlways'),
  getLastKnownPositionAsync: locate,
  getCurrentPositionAsync: locate,
  watchPositionImplAsync: async (id: number) => {
    await locate();
    watches.add(id);
  },
  removeWatchAsync: async (id: number) => void watches.delete(id),
  startLocationUpdatesAsync: async (task: string) => {
    if (!isInFront() && machine.system === 'android')
      throw new Error('A watch can only start in the foreground');
    backgroundTask = task;
  },
  stopLocationUpdatesAsync: async () => void (backgroundTask = undefined),
});

const tasks = expoModule({
  EVENT_NAME: 'TaskManager.executeTask',
  isAvailableAsync: async () => true,
  getRegisteredTasksAsync: async () => [],
  notifyTaskFinishedAsync: async () => undefined,
});

/**
 * Moves the phone, and reports it to everything that watches the position. In the background, phones may report several
 * positions at once.
 */
export const setPosition = (...given: [Position, ...Position[]]) => {
  position = given.at(-1)!;
  for (const watchId of watches) location.emit('Expo.locationChanged', { watchId, location: reading() });
  if (!backgroundTask) return;
  const executionInfo = { eventId: String(Date.now()), taskName: backgroundTask };
  tasks.emit(tasks.EVENT_NAME, { data: { locations: given.map(readingAt) }, error: null, executionInfo });
};

export const positionModules = { ExpoLocation: location, ExpoTaskManager: tasks };
