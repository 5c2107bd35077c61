import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import type { ScreenName } from './routeNames';

/** Whether the surrounding stack contains the screen. */
export const useHasScreen = (name: ScreenName) =>
  useContext(NavigationContext)?.getState().routeNames.includes(name) ?? true;
