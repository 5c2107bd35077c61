import { useSyncExternalStore } from 'react';
import { useLoggedIn } from '@/account/keychain';
import { getApolloClient } from '@/backend/apollo';
import { gql } from '@/backend/gql';
import { isPresent } from '@/utils/typeGuards';
import { createListeners } from '@/utils/createListeners';

type Kind = 'stops' | 'lineGroups';
type Ids = ReadonlySet<string>;
type Profile = Partial<Record<Kind, { id: string }[] | null>> & {
  locations?: { name?: string | null; alias?: string | null }[] | null;
};

// Only read from the cache, never sent.
const FavoriteIds = gql`
  query FavoriteIds {
    profile {
      stops {
        id
      }
      lineGroups {
        id
      }
      locations {
        name
        alias
      }
    }
  }
`;

const none: Ids = new Set();
/** Places are compared by name, since a search result and a favorite have different ids. */
let favorites: Record<Kind | 'placeNames', Ids> = { stops: none, lineGroups: none, placeNames: none };
let watched: unknown;
const listeners = createListeners();

const idsOf = (list: { id: string }[] | null | undefined): Ids => new Set(list?.map(({ id }) => id));

/**
 * Hundreds of badges and icons ask whether their line or stop is a favorite. They share one watcher of the cached
 * profile, which sends no request, and each renders again only when its own answer changes.
 */
const current = () => {
  const client = getApolloClient();
  if (client && client !== watched) {
    watched = client;
    client.cache.watch<{ profile?: Profile | null }>({
      query: FavoriteIds,
      optimistic: true,
      returnPartialData: true,
      immediate: true,
      callback: ({ result }) => {
        favorites = {
          stops: idsOf(result?.profile?.stops),
          lineGroups: idsOf(result?.profile?.lineGroups),
          placeNames: new Set(
            result?.profile?.locations?.flatMap(({ name, alias }) => [name, alias]).filter(isPresent),
          ),
        };
        listeners.call();
      },
    });
  }
  return favorites;
};

// Without a login the cache isn't read.
export const useIsMarkedFavorite = (kind: Kind, id?: string | null) => {
  const isLoggedIn = useLoggedIn();
  return useSyncExternalStore(listeners.add, () => isLoggedIn && !!id && current()[kind].has(id));
};

/** Compares with both the official and the traveller's own names. */
export const useIsFavoritePlace = (name?: string) => {
  const isLoggedIn = useLoggedIn();
  return useSyncExternalStore(listeners.add, () => isLoggedIn && !!name && current().placeNames.has(name));
};

/** The same set until a favorite is added or removed. */
export const useFavoriteIds = (kind: Kind): Ids => {
  const isLoggedIn = useLoggedIn();
  return useSyncExternalStore(listeners.add, () => (isLoggedIn ? current()[kind] : none));
};
