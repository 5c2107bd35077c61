import { getCurrentPosition, type Position } from '@/device/location';
import { areLocationServicesOn } from '@/device/permissions';
import { createListeners } from '@/utils/createListeners';
import { createLogger } from '@/utils/logger';
import { wait } from '@/utils/wait';
import { isLocationConsentGiven } from './consents';
import { dispatch, getState } from './storeRef';
import { preferencesActions, preferencesSelectors } from './preferences';

export interface UserLocation {
  type: 'UserLocation';
  latitude: number;
  longitude: number;
  /** In metres. */
  accuracy?: number;
}

const logger = createLogger('Location utils');

const FRESH_FOR = 60_000;
const MOCK_FAILURE_AFTER = 2000;

const nowhere: UserLocation = { type: 'UserLocation', latitude: 0, longitude: 0, accuracy: 0 };
let last = nowhere;
let foundAt = -Infinity;

const recordOf = ({ latitude, longitude, accuracy }: Position): UserLocation => ({
  type: 'UserLocation',
  latitude,
  longitude,
  accuracy,
});

/** After the phone's clock was set back, an old position must not count as fresh. */
const isFresh = () => {
  const age = Date.now() - foundAt;
  return age >= 0 && age < FRESH_FOR;
};

const listeners = createListeners<UserLocation>();

/** The listener gets each position that any part of the app has asked for. It doesn't ask for one itself. */
export const addLocationListener = listeners.add;

/** Stores a position that came from somewhere else than `getLocation`, such as a watch. */
export const keepLocation = (position: Position): UserLocation => {
  last = { ...recordOf(position), accuracy: position.accuracy ?? 0 };
  foundAt = Date.now();
  listeners.call(last);
  return last;
};

/** Reads a new position without checking consent or permission; `getLocation` checks both. */
export const getCurrentLocation = async () => recordOf(await getCurrentPosition());

const locate = async (): Promise<UserLocation> => {
  if (!isLocationConsentGiven(getState())) {
    last = nowhere;
    foundAt = -Infinity;
    throw new Error('Location consent not given');
  }
  if (isFresh()) return last;
  if (!(await areLocationServicesOn())) throw new Error('Location not enabled');
  if (!preferencesSelectors.hasLocationPermission(getState())) {
    throw new Error('Location permission not granted');
  }
  if (preferencesSelectors.getMockLocationFetchFailure(getState())) {
    await wait(MOCK_FAILURE_AFTER);
    throw new Error('Mock failure');
  }
  return keepLocation(await getCurrentPosition());
};

/**
 * The position, at most a minute old. Rejects with the reason, or with `failsafe` resolves to the last known
 * position.
 */
export const getLocation = async (failsafe = false): Promise<UserLocation> => {
  try {
    return await locate();
  } catch (error) {
    if (!failsafe) throw error;
    logger.error('The last known location has to do', error);
    return last;
  }
};

export const getLocationFailsafe = () => getLocation(true);

/** Like `getLocation` with `failsafe`, but waits for a new position no longer than this. */
export const getLocationSoon = (milliseconds: number): Promise<UserLocation> =>
  Promise.race([getLocationFailsafe(), wait(milliseconds).then(() => last)]);

/** A position that arrives after the timeout is still kept for the next caller. */
export const getLocationWithTimeout = async (milliseconds: number): Promise<UserLocation> => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeout = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('Timeout during location fetch')), milliseconds);
  });
  return Promise.race([getLocation(), timeout]).finally(() => clearTimeout(timer));
};

/** Called whenever the app returns to the foreground: the switch is in the phone's settings. */
export const updateLocationServicesEnabled = async () => {
  dispatch(preferencesActions.setIsLocationEnabled(await areLocationServicesOn()));
};
