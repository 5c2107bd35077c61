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

// Only read from the cache, where the whole profile stands.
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
/** Places are known by what they are called: the one that was found is another record than the one that was kept. */
let favorites: Record<Kind | 'placeNames', Ids> = { stops: none, lineGroups: none, placeNames: none };
let watched: unknown;
const listeners = createListeners();

const idsOf = (list: { id: string }[] | null | undefined): Ids => new Set(list?.map(({ id }) => id));

/**
 * Hundreds of badges and icons ask whether their line or stop is a favorite. One look into the cached profile answers
 * them all, sends no request, and lets only those be drawn again whose answer changes.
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

// The cache is not even looked at for somebody who has no profile.
export const useIsMarkedFavorite = (kind: Kind, id?: string | null) => {
  const isLoggedIn = useLoggedIn();
  return useSyncExternalStore(listeners.add, () => isLoggedIn && !!id && current()[kind].has(id));
};

/** Whether one of the favorite places is called so, by the map or by the traveller. */
export const useIsFavoritePlace = (name?: string) => {
  const isLoggedIn = useLoggedIn();
  return useSyncExternalStore(listeners.add, () => isLoggedIn && !!name && current().placeNames.has(name));
};

/** The ids of all favorites, the same set until one comes or goes. */
export const useFavoriteIds = (kind: Kind): Ids => {
  const isLoggedIn = useLoggedIn();
  return useSyncExternalStore(listeners.add, () => (isLoggedIn ? current()[kind] : none));
};
