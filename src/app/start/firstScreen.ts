import { Platform } from 'react-native';
import { routeAt } from '@/navigation/links';
import { Screens, type ScreenName } from '@/navigation/routeNames';
import { sheets } from '@/navigator/ModalNavigator';
import { screens } from '@/navigator/screens';
import { askForFirstStop } from '@/stop/firstStop';

let first: ReturnType<typeof routeAt>;

/** In a browser the address tells at once what will show first. */
const firstRoute = () => {
  if (Platform.OS === 'web') first ??= routeAt(window.location.pathname + window.location.search);
  return first;
};

const firstName = () => {
  const name = firstRoute()?.name;
  return name === undefined || name === Screens.MAIN ? Screens.HOME : name;
};

/**
 * Each screen is a part of its own: the first one is fetched while the app still starts, and the tabs with it unless a
 * sheet lies over them.
 */
export const preloadFirstScreen = () => {
  const name = firstName();
  void screens[name as ScreenName]?.preload?.();
  if (!Object.values<string>(sheets).includes(name)) void screens[Screens.MAIN]?.preload?.();
};

/** The departures of a stop are on their way before the screen that shows them stands. */
export const askForFirstScreen = async () => {
  const { name, params } = firstRoute() ?? {};
  const { halteNummer, timestamp } = (params ?? {}) as { halteNummer?: string; timestamp?: string };
  if (name === Screens.STOP_MODAL && halteNummer && !timestamp) await askForFirstStop(halteNummer);
};

/** Those on the home screen are known by what the client remembers. */
export const askForFirstHome = async () => {
  if (firstName() === Screens.HOME) await (await import('@/home/firstDepartures')).askForFirstDepartures();
};
