import { isLocationConsentGiven } from './consents';
import { useAppSelector } from './hooks';
import { preferencesSelectors } from './preferences';
import type { RootState } from './state';

/** Consent and permission are given. The phone's location services may still be off. */
export const mayLocate = (state: RootState) =>
  isLocationConsentGiven(state) && preferencesSelectors.hasLocationPermission(state);

/** Also while the app is in the background. */
export const mayLocateAlways = (state: RootState) =>
  mayLocate(state) && preferencesSelectors.hasLocationAlwaysPermission(state);

/** Consent and permission are given and the location services are on. */
export const isLocationReady = (state: RootState) =>
  mayLocate(state) && preferencesSelectors.getIsLocationEnabled(state);

export const useIsLocationReady = () => useAppSelector(isLocationReady);
