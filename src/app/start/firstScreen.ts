import { Platform } from 'react-native';
import { routeAt } from '@/navigation/links';
import { Screens, type ScreenName } from '@/navigation/routeNames';
import { sheets } from '@/navigator/ModalNavigator';
import { screens } from '@/navigator/screens';
import { askForFirstStop } from '@/stop/firstStop';

let first: ReturnType<typeof routeAt>;

/** In a browser the first screen depends on the address. */
const firstRoute = () => {
  if (Platform.OS === 'web') first ??= routeAt(window.location.pathname + window.location.search);
  return first;
};

const firstName = () => {
  const name = firstRoute()?.name;
  return name === undefined || name === Screens.MAIN ? Screens.HOME : name;
};

/** Loads the code of the first screen during the start, and the tabs' code unless a sheet covers them. */
export const preloadFirstScreen = () => {
  const name = firstName();
  void screens[name as ScreenName]?.component.preload?.();
  if (!Object.values<string>(sheets).includes(name)) void screens[Screens.MAIN].component.preload?.();
};

/** Requests a stop's departures before its screen is mounted. */
export const askForFirstScreen = async () => {
  const { name, params } = firstRoute() ?? {};
  const { halteNummer, timestamp } = (params ?? {}) as { halteNummer?: string; timestamp?: string };
  if (name === Screens.STOP_MODAL && halteNummer && !timestamp) await askForFirstStop(halteNummer);
};

/** Requests the departures of the home screen's stops, which are read from the cache. */
export const askForFirstHome = async () => {
  if (firstName() === Screens.HOME) await (await import('@/home/firstDepartures')).askForFirstDepartures();
};
