import type { NavigationState, PartialState } from '@react-navigation/native';
import { Screens } from '../routeNames';
import { tableParams } from './address';

type State = NavigationState | PartialState<NavigationState>;
type Route = State['routes'][number];
export interface Place {
  index?: number;
  routes: { name: string; params?: object; state?: Place }[];
}

/** These ask by themselves when they have to. */
const asking: string[] = [Screens.ONBOARDING, Screens.DEVICE_CONSENTS, Screens.ACCOUNT_CONSENTS];

const emptyForm = (params: { mode?: unknown }) => (params.mode === 'add' ? { mode: 'add' } : undefined);

/** A screen opens again by itself if all that it needs may stand in an address, or if it needs nothing. */
const reopen = ({ name, params = {}, state }: Route): Place['routes'][number] | undefined => {
  if (asking.includes(name)) return undefined;
  if (state) {
    // What a stack was opened with shows in its state. An empty one would open its first screen without what that needs.
    const inner = reopenableState(state);
    return inner.routes.length ? { name, state: inner } : undefined;
  }
  const known = tableParams(name, params) ?? emptyForm(params);
  if (known) return { name, params: known };
  const needs = Object.values(params).some(value => value !== undefined);
  return needs ? undefined : { name };
};

/**
 * Where the traveller is, as far as it can be found again later. In a stack that is as far as its screens open by
 * themselves; of tabs all stay.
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
