import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import type { ScreenName } from './routeNames';

/** Whether the screen exists in this build; buttons to missing screens are hidden. */
export const useHasScreen = (name: ScreenName) =>
  useContext(NavigationContext)?.getState().routeNames.includes(name) ?? true;
