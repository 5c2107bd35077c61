import type { NavigationState } from '@react-navigation/native';
import type { Place } from './links/place';

/** A phone's app goes on where it was by itself. */
export const saveNavigationState = (_state?: NavigationState): void => undefined;
export const restoreNavigationState = (): Place | undefined => undefined;
