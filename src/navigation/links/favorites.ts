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
 * A home screen of widgets takes the place of the one that shows all favorite stops or lines: a link to that one opens
 * the list above it.
 */
export const favoritesAboveHome = ({ type, action }: Params = {}) => {
  const kind = type === 'stops' || type === 'lines' ? type : undefined;
  const home = { routes: [{ name: Screens.HOME }, ...(kind ? [lists[kind]] : [])] };
  const main = { name: Screens.MAIN, state: { routes: [{ name: Stacks.HOME, state: home }] } };
  return { routes: [main, ...(kind && action === 'new' ? [searches[kind]] : [])] };
};
