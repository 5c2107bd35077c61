import { isLocationConsentGiven } from './consents';
import { useAppSelector } from './hooks';
import { preferencesSelectors } from './preferences';
import type { RootState } from './state';

/** Whether the traveller lets the app know where they are; the phone itself may still not look. */
export const mayLocate = (state: RootState) =>
  isLocationConsentGiven(state) && preferencesSelectors.hasLocationPermission(state);

/** Whether the traveller has allowed everything that it takes to find them. */
export const isLocationReady = (state: RootState) =>
  mayLocate(state) && preferencesSelectors.getIsLocationEnabled(state);

export const useIsLocationReady = () => useAppSelector(isLocationReady);
