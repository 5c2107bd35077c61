import { getCurrentPosition, type Position } from '@/device/location';
import { areLocationServicesOn } from '@/device/permissions';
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

/** A clock that was set back must not keep an old fix fresh. */
const isFresh = () => {
  const age = Date.now() - foundAt;
  return age >= 0 && age < FRESH_FOR;
};

/** Whoever is told by the phone that the traveller has moved hands it in, so that nobody goes on from the old place. */
export const keepLocation = (position: Position): UserLocation => {
  last = { ...recordOf(position), accuracy: position.accuracy ?? 0 };
  foundAt = Date.now();
  return last;
};

/** A new fix, whatever the traveller has allowed: ask `getLocation` unless that is already known. */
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

/** Where the traveller is, no older than a minute. Fails with the reason, or answers with the last known place. */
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

/** The same for whoever cannot wait until a phone has found itself: then, too, the last known place has to do. */
export const getLocationSoon = (milliseconds: number): Promise<UserLocation> =>
  Promise.race([getLocationFailsafe(), wait(milliseconds).then(() => last)]);

/** What is found after the time is up still counts for whoever asks next. */
export const getLocationWithTimeout = async (milliseconds: number): Promise<UserLocation> => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeout = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('Timeout during location fetch')), milliseconds);
  });
  return Promise.race([getLocation(), timeout]).finally(() => clearTimeout(timer));
};

/** Asked each time the app comes to the front, since the traveller may have switched them elsewhere. */
export const updateLocationServicesEnabled = async () => {
  dispatch(preferencesActions.setIsLocationEnabled(await areLocationServicesOn()));
};
