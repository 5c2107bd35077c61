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

/** The focused screen. A stack that was just opened has no state yet, so its parameters name the screen. */
const findPlace = ({ name, params, state }: Place): Place => {
  const shown = state?.routes[state.index ?? state.routes.length - 1];
  if (shown) return findPlace(shown);
  const { screen, params: inner } = (params ?? {}) as Inner;
  return screen ? findPlace({ name: screen, params: inner }) : { name, params };
};

// Screens inside a tab use the address of the same screen in a sheet, which is where a shared address opens.
const twins: Record<string, keyof typeof paths> = {
  [Screens.STOP]: Screens.STOP_MODAL,
  [Screens.LINE]: Screens.LINE_MODAL,
  [Screens.RIDE]: Screens.RIDE_MODAL,
  [Screens.DETOUR_V2]: Screens.DETOUR_V2_MODAL,
  [Screens.FAQ_ANSWER]: Screens.FAQ_ANSWER_MODAL,
};

const isWritable = (value: unknown): value is string | number =>
  ['string', 'number'].includes(typeof value) && value !== '' && !String(value).startsWith('voucher-');

/** Fills in a path pattern, up to the first optional segment without a value. */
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

/** The parameters that may be part of a screen's address; undefined for a screen without an address. */
export const tableParams = (name: string, params: object) => {
  const pattern = paths[(twins[name] ?? name) as keyof typeof paths] as string | undefined;
  if (!pattern || fillIn(pattern, params as Record<string, unknown>) === '/') return undefined;
  const named = Object.entries(params).filter(
    ([key, value]) => pattern.includes(`:${key}`) && isWritable(value),
  );
  return Object.fromEntries(named);
};

/** The path for the browser's address bar. */
export const getPathFromState = (state: State): string => {
  const { name, params = {} } = findPlace({ name: '', state });
  const values = params as Record<string, unknown>;
  // While the welcome page is shown, the address stays that of the link that will open after it.
  if (name === Screens.ONBOARDING) {
    const waiting = stateAt(String(values.url ?? ''));
    return waiting ? getPathFromState(waiting) : '/';
  }
  const pattern = paths[(twins[name] ?? name) as keyof typeof paths];
  return pattern ? fillIn(pattern, values) : '/';
};
