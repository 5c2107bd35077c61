import { Platform } from 'react-native';
import { routeAt } from '@/navigation/links';
import { Screens, type ScreenName } from '@/navigation/routeNames';
import { screens } from '@/navigator/screens';
import { askForFirstTimetable } from '@/stop/firstTimetable';

/** In a browser the address tells at once what will show first. */
const firstRoute = () =>
  Platform.OS === 'web' ? routeAt(window.location.pathname + window.location.search) : undefined;

/** Each screen is a file of its own there: the first one is fetched while the app still starts. */
export const preloadFirstScreen = () => {
  if (Platform.OS !== 'web') return;
  screens[(firstRoute()?.name ?? Screens.HOME) as ScreenName]?.preload?.();
};

/** The departures of a stop are on their way before the screen that shows them stands. */
export const askForFirstScreen = async () => {
  const { name, params } = firstRoute() ?? {};
  const { halteNummer, timestamp } = (params ?? {}) as { halteNummer?: string; timestamp?: string };
  if (name === Screens.STOP_MODAL && halteNummer && !timestamp) await askForFirstTimetable(halteNummer);
};
