import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import type { ScreenName } from './routeNames';

/** Whether a screen can be opened from here: some are still to come, and no button may lead to them. */
export const useHasScreen = (name: ScreenName) =>
  useContext(NavigationContext)?.getState().routeNames.includes(name) ?? true;
