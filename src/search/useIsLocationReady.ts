import { isLocationConsentGiven } from '@/store/consents';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';

/** Whether the traveller has allowed everything that it takes to find them. */
export const useIsLocationReady = () =>
  useAppSelector(
    state =>
      isLocationConsentGiven(state) &&
      preferencesSelectors.hasLocationPermission(state) &&
      preferencesSelectors.getIsLocationEnabled(state),
  );
