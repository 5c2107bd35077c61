import type { NavigationState } from '@react-navigation/native';
import type { Place } from './links/place';

/** Only needed in a browser, for a reload. */
export const saveNavigationState = (_state?: NavigationState): void => undefined;
export const restoreNavigationState = (): Place | undefined => undefined;
