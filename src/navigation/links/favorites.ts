import { Screens, Stacks } from '../routeNames';

const lists = {
  stops: { name: Screens.FAVORITE_STOPS },
  lines: { name: Screens.FAVORITE_LINES },
};
const searches = {
  stops: { name: Screens.ADD_FAVORITE },
  lines: { name: Screens.ADD_FAVORITE, params: { mode: 'line' } },
};

interface Params {
  type?: string;
  action?: string;
}

/**
 * With widgets, the home screen no longer lists all favorite stops or lines: links to such a list open it as a screen
 * above the home screen.
 */
export const favoritesAboveHome = ({ type, action }: Params = {}) => {
  const kind = type === 'stops' || type === 'lines' ? type : undefined;
  const home = { routes: [{ name: Screens.HOME }, ...(kind ? [lists[kind]] : [])] };
  const main = { name: Screens.MAIN, state: { routes: [{ name: Stacks.HOME, state: home }] } };
  return { routes: [main, ...(kind && action === 'new' ? [searches[kind]] : [])] };
};
