import type {
  FavoriteInput,
  FavoritesInput,
  MutationAddFavoriteLocationArgs,
  MutationAddFavoriteRouteArgs,
  MutationRemoveFavoriteLocationArgs,
  MutationUpdateFavoriteLocationArgs,
  Profile,
  Route,
} from '@/backend/graphqlOperations';
import type { Account } from '../../accounts';
import type { Context } from '../context';
import { refuse } from '../errors';
import { requireAccount } from '../traveller';
import { profileOf } from './profile';

interface Identified {
  id: string;
}

/** Creates a mutation that changes the account and returns its new profile. */
const changing =
  <Input>(change: (account: Account, input: Input, context: Context) => void) =>
  (_: unknown, { input }: { input: Input }, context: Context): Profile => {
    const account = requireAccount(context);
    change(account, input, context);
    return profileOf(account, context);
  };

const unknown = (id: string) =>
  refuse(`There is no "${id.slice(0, 40)}".`, { code: 'NOT_FOUND', status: 404 });

const without = <Item extends Identified>(items: Item[], ids: string[]) =>
  items.filter(({ id }) => !ids.includes(id));

/** Sorts by these ids. Items that aren't listed were removed while sorting. */
const sorted = <Item>(items: Item[], ids: string[], idOf: (item: Item) => string) =>
  [...new Set(ids)].flatMap(id => items.find(item => idOf(item) === id) ?? []);

/** Replaces the item with the same id, or appends it. */
const put = <Item extends Identified>(items: Item[], item: Item) =>
  items.some(({ id }) => id === item.id)
    ? items.map(held => (held.id === item.id ? item : held))
    : [...items, item];

const itself = (id: string) => id;
const byId = ({ id }: Identified) => id;

/** Missing fields stay unchanged. */
const saveRoute = (account: Account, input: MutationAddFavoriteRouteArgs['input']) => {
  const held = account.routes.find(({ id }) => id === input.id);
  account.routes = put<Route>(account.routes, { ...held, ...input });
};

export const favoriteMutations = {
  addFavoriteStop: changing((account, { id }: FavoriteInput, { world }) => {
    if (!world.stop(id)) throw unknown(id);
    account.stopIds = [...new Set([...account.stopIds, id])];
  }),
  removeFavoriteStop: changing((account, { id }: FavoriteInput) => {
    account.stopIds = account.stopIds.filter(held => held !== id);
  }),
  updateFavoriteStopOrder: changing((account, { ids }: FavoritesInput) => {
    account.stopIds = sorted(account.stopIds, ids, itself);
  }),

  addFavoriteLineGroup: changing((account, { id }: FavoriteInput, { world }) => {
    if (!world.lineGroup(id)) throw unknown(id);
    account.lineGroupIds = [...new Set([...account.lineGroupIds, id])];
  }),
  removeFavoriteLineGroup: changing((account, { id }: FavoriteInput) => {
    account.lineGroupIds = account.lineGroupIds.filter(held => held !== id);
  }),
  updateFavoriteLineGroupOrder: changing((account, { ids }: FavoritesInput) => {
    account.lineGroupIds = sorted(account.lineGroupIds, ids, itself);
  }),

  addFavoriteLocation: changing((account, input: MutationAddFavoriteLocationArgs['input']) => {
    account.locations = put(account.locations, input);
  }),
  updateFavoriteLocation: changing((account, input: MutationUpdateFavoriteLocationArgs['input']) => {
    const held = account.locations.find(({ id }) => id === input.id);
    if (!held) throw unknown(input.id);
    account.locations = put(account.locations, {
      ...held,
      ...input,
      name: input.name ?? held.name,
      coordinate: input.coordinate ?? held.coordinate,
    });
  }),
  removeFavoriteLocation: changing((account, { key }: MutationRemoveFavoriteLocationArgs['input']) => {
    account.locations = without(account.locations, [key]);
  }),
  updateFavoriteLocationOrder: changing((account, { ids }: FavoritesInput) => {
    account.locations = sorted(account.locations, ids, byId);
  }),

  addFavoriteRoute: changing(saveRoute),
  updateFavoriteRoute: changing(saveRoute),
  removeFavoriteRoute: changing((account, { id }: FavoriteInput) => {
    account.routes = without(account.routes, [id]);
  }),
  updateFavoriteRouteOrder: changing((account, { ids }: FavoritesInput) => {
    account.routes = sorted(account.routes, ids, byId);
  }),

  removeFavorites: changing((account, { ids }: FavoritesInput) => {
    account.stopIds = account.stopIds.filter(id => !ids.includes(id));
    account.routes = without(account.routes, ids);
    account.locations = without(account.locations, ids);
  }),

  setHomeLocation: changing((account, input: MutationAddFavoriteLocationArgs['input']) => {
    account.home = input;
  }),
  removeHomeLocation(_: unknown, __: unknown, context: Context): Profile {
    const account = requireAccount(context);
    account.home = undefined;
    return profileOf(account, context);
  },
};
