import type { NavigationState, PartialState } from '@react-navigation/native';
import { Screens } from '../routeNames';
import { tableParams } from './address';

type State = NavigationState | PartialState<NavigationState>;
type Route = State['routes'][number];
export interface Place {
  index?: number;
  routes: { name: string; params?: object; state?: Place }[];
}

/** Opened by the app itself when they are needed. */
const asking: string[] = [Screens.ONBOARDING, Screens.DEVICE_CONSENTS, Screens.ACCOUNT_CONSENTS];

const emptyForm = (params: { mode?: unknown }) => (params.mode === 'add' ? { mode: 'add' } : undefined);

/** A screen can be restored if all parameters it needs may be part of an address. */
const reopen = ({ name, params = {}, state }: Route): Place['routes'][number] | undefined => {
  if (asking.includes(name)) return undefined;
  if (state) {
    // The state contains what a stack was opened with. A stack without restorable screens is left out, since its
    // first screen would lack parameters.
    const inner = reopenableState(state);
    return inner.routes.length ? { name, state: inner } : undefined;
  }
  const known = tableParams(name, params) ?? emptyForm(params);
  if (known) return { name, params: known };
  const needs = Object.values(params).some(value => value !== undefined);
  return needs ? undefined : { name };
};

/**
 * The part of the navigation state that can be restored after a reload: all tabs, and each stack up to the first
 * screen that can't be restored.
 */
export const reopenableState = (state: State): Place => {
  const routes: Place['routes'] = [];
  for (const route of state.routes) {
    const again = reopen(route);
    if (!again && state.type !== 'tab') break;
    routes.push(again ?? { name: route.name });
  }
  return state.type === 'tab' ? { index: state.index, routes } : { routes };
};
