import type { NavigationState, PartialState } from '@react-navigation/native';
import { Screens } from '../routeNames';
import { stateAt } from './state';
import { paths } from './table';

type State = NavigationState | PartialState<NavigationState>;
interface Place {
  name: string;
  params?: object;
  state?: State;
}
interface Inner {
  screen?: string;
  params?: object;
}

/** A stack that has just been opened has no state yet: its parameters say what it will show. */
const findPlace = ({ name, params, state }: Place): Place => {
  const shown = state?.routes[state.index ?? state.routes.length - 1];
  if (shown) return findPlace(shown);
  const { screen, params: inner } = (params ?? {}) as Inner;
  return screen ? findPlace({ name: screen, params: inner }) : { name, params };
};

// A screen inside a tab has the address of its twin in a sheet: whoever gets the address finds it there.
const twins: Record<string, keyof typeof paths> = {
  [Screens.STOP]: Screens.STOP_MODAL,
  [Screens.LINE]: Screens.LINE_MODAL,
  [Screens.RIDE]: Screens.RIDE_MODAL,
  [Screens.DETOUR_V2]: Screens.DETOUR_V2_MODAL,
  [Screens.FAQ_ANSWER]: Screens.FAQ_ANSWER_MODAL,
};

const isWritable = (value: unknown): value is string | number =>
  ['string', 'number'].includes(typeof value) && value !== '' && !String(value).startsWith('voucher-');

/** Fills in a path of the table, up to the first optional part without a value. */
const fillIn = (pattern: string, params: Record<string, unknown>) => {
  const parts: string[] = [];
  for (const part of pattern.split('/')) {
    const [, name, isOptional] = /^:(\w+)(\?)?$/.exec(part) ?? [];
    const value = name ? params[name] : part;
    if (isWritable(value)) parts.push(encodeURIComponent(value));
    else if (isOptional) break;
    else return '/';
  }
  return `/${parts.join('/')}`;
};

/** Those of a screen's parameters that may stand in its address; nothing for a screen that has none. */
export const tableParams = (name: string, params: object) => {
  const pattern = paths[(twins[name] ?? name) as keyof typeof paths] as string | undefined;
  if (!pattern || fillIn(pattern, params as Record<string, unknown>) === '/') return undefined;
  const named = Object.entries(params).filter(
    ([key, value]) => pattern.includes(`:${key}`) && isWritable(value),
  );
  return Object.fromEntries(named);
};

/** What the browser's address bar says while this state is shown. */
export const getPathFromState = (state: State): string => {
  const { name, params = {} } = findPlace({ name: '', state });
  const values = params as Record<string, unknown>;
  // While the welcome page shows, the link that waits behind it keeps its address.
  if (name === Screens.ONBOARDING) {
    const waiting = stateAt(String(values.url ?? ''));
    return waiting ? getPathFromState(waiting) : '/';
  }
  const pattern = paths[(twins[name] ?? name) as keyof typeof paths];
  return pattern ? fillIn(pattern, values) : '/';
};
