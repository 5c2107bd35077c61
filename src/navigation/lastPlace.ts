import type { NavigationState } from '@react-navigation/native';
import type { Place } from './links/place';

/** A phone's app goes on where it was by itself. */
export const keepPlace = (_state?: NavigationState): void => undefined;
export const findPlace = (): Place | undefined => undefined;
