import { startTransition, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { getApolloClient } from '@/backend/apollo';
import {
  RouteAutoSuggestionsDocument,
  type RouteAutoSuggestionsQuery,
  type RouteAutoSuggestionsQueryVariables,
} from '@/backend/graphqlOperations';
import { useProfile } from '@/profile/useProfile';
import { useAppSelector } from '@/store/hooks';
import { getLocation } from '@/store/location';
import { mayLocate } from '@/store/locationReady';
import {
  getCurrentLocationOption,
  mapFavLocationToRouteplannerLocationItemData,
  mapRouteAutoSuggest,
  mapRouteplannerLocationToRouteplannerLocationItemData,
} from '../routeplannerMappers';
import { getRecentLocations } from '../store';
import type { Position, RouteplannerLocationItemData } from '../types';
import { initialLists, knownMatches, withAnswer, type Lists } from './suggestions';

const TYPING_PAUSE = 700;
/** From so many characters on the server is asked. */
export const ENOUGH = 2;

interface Answer {
  query: string;
  places: RouteplannerLocationItemData[];
  hasFailed: boolean;
}

const ask = async (query: string, position?: Position): Promise<Answer> => {
  const coordinate = position && { lt: position.latitude, ln: position.longitude };
  try {
    const { data } = await getApolloClient().query<
      RouteAutoSuggestionsQuery,
      RouteAutoSuggestionsQueryVariables
    >({
      query: RouteAutoSuggestionsDocument,
      variables: { input: { query, coordinate } },
      fetchPolicy: 'no-cache',
    });
    return { query, places: (data?.routeAutoSuggestions ?? []).map(mapRouteAutoSuggest), hasFailed: false };
  } catch {
    return { query, places: [], hasFailed: true };
  }
};

/** Places near the traveller come first; without a position the order is the server's. */
const usePosition = () => {
  const isAllowed = useAppSelector(mayLocate);
  const [position, setPosition] = useState<Position>();
  useEffect(() => {
    let isCurrent = true;
    const keep = (found?: Position) => isCurrent && setPosition(found);
    if (isAllowed) getLocation().then(keep, () => keep());
    return () => {
      isCurrent = false;
    };
  }, [isAllowed]);
  return isAllowed ? position : undefined;
};

interface Options {
  showFavorites: boolean;
  showCurrentLocation: boolean;
}

export interface Suggestions extends Lists {
  isLoading: boolean;
  hasFailed: boolean;
  retry: () => void;
}

/** What to offer for a text: the phone's own places at once, those of the server after a pause in typing. */
export const useSuggestions = (
  query: string,
  { showFavorites, showCurrentLocation }: Options,
): Suggestions => {
  const locations = useProfile().data?.profile?.locations;
  const recentLocations = useAppSelector(getRecentLocations);
  const position = usePosition();
  const [answer, setAnswer] = useState<Answer>();

  const known = useMemo(
    () => ({
      favorites: (locations ?? []).map(mapFavLocationToRouteplannerLocationItemData),
      recents: recentLocations.map(mapRouteplannerLocationToRouteplannerLocationItemData),
    }),
    [locations, recentLocations],
  );

  const request = useEffectEvent(async (isWanted: () => boolean) => {
    const found = await ask(query, position);
    // In steps, so that a long list never holds up what is typed meanwhile.
    if (isWanted()) startTransition(() => setAnswer(found));
  });
  /** The text for which "try again" was pressed: that one is asked for at once. */
  const [wish, setWish] = useState({ query: '' });
  useEffect(() => {
    if (query.length < ENOUGH) return undefined;
    let isCurrent = true;
    const timer = setTimeout(() => void request(() => isCurrent), wish.query === query ? 0 : TYPING_PAUSE);
    // An answer to what stood there before is no answer to what stands there now.
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [query, wish]);

  const retry = () => {
    setAnswer(undefined);
    setWish({ query });
  };

  const lists = useMemo((): Lists => {
    if (!query) {
      const currentLocation = showCurrentLocation ? getCurrentLocationOption() : undefined;
      return initialLists(known, { currentLocation, showFavorites });
    }
    if (query.length < ENOUGH) return { main: knownMatches(known, query), recents: [] };
    if (answer?.hasFailed) return { main: knownMatches({ ...known, recents: [] }, query), recents: [] };
    return { main: withAnswer(knownMatches(known, query), answer?.places ?? []), recents: [] };
  }, [query, known, answer, showFavorites, showCurrentLocation]);

  const isAnswered = query.length < ENOUGH || answer?.query === query;
  return {
    ...lists,
    isLoading: !isAnswered,
    hasFailed: query.length >= ENOUGH && isAnswered && answer!.hasFailed,
    retry,
  };
};
