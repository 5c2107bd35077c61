import { Platform } from 'react-native';
import { screenAt } from '@/navigation/links';
import { Screens, type ScreenName } from '@/navigation/routeNames';
import { screens } from '@/navigator/screens';

/** In a browser each screen is a file of its own: the first one is fetched while the app still starts. */
export const preloadFirstScreen = () => {
  if (Platform.OS !== 'web') return;
  const name = screenAt(window.location.pathname + window.location.search) ?? Screens.HOME;
  screens[name as ScreenName]?.preload?.();
};
