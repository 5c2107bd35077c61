import { isLocationConsentGiven } from './consents';
import { useAppSelector } from './hooks';
import { preferencesSelectors } from './preferences';

/** Whether the traveller has allowed everything that it takes to find them. */
export const useIsLocationReady = () =>
  useAppSelector(
    state =>
      isLocationConsentGiven(state) &&
      preferencesSelectors.hasLocationPermission(state) &&
      preferencesSelectors.getIsLocationEnabled(state),
  );
