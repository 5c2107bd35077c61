import { startTransition, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { getApolloClient } from '@/backend/apollo';
import { RouteAutoSuggestionsDocument } from '@/backend/graphqlOperations';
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
/** The minimum number of characters for a request. */
export const ENOUGH = 2;

interface Answer {
  query: string;
  places: RouteplannerLocationItemData[];
  hasFailed: boolean;
}

const ask = async (query: string, position?: Position): Promise<Answer> => {
  const coordinate = position && { lt: position.latitude, ln: position.longitude };
  try {
    const { data } = await getApolloClient().query({
      query: RouteAutoSuggestionsDocument,
      variables: { input: { query, coordinate } },
      fetchPolicy: 'no-cache',
    });
    return { query, places: (data?.routeAutoSuggestions ?? []).map(mapRouteAutoSuggest), hasFailed: false };
  } catch {
    return { query, places: [], hasFailed: true };
  }
};

/** The position improves the order of the results, but isn't necessary. */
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

interface Suggestions extends Lists {
  isLoading: boolean;
  hasFailed: boolean;
  retry: () => void;
}

/** Places for a search text: those on the phone at once, the server's after a pause in typing. */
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
    // As a transition, so that a long list doesn't delay typing.
    if (isWanted()) startTransition(() => setAnswer(found));
  });
  /** The search text for which "try again" was pressed; it is requested without a pause. */
  const [wish, setWish] = useState({ query: '' });
  useEffect(() => {
    if (query.length < ENOUGH) return undefined;
    let isCurrent = true;
    const timer = setTimeout(() => void request(() => isCurrent), wish.query === query ? 0 : TYPING_PAUSE);
    // Ignores the answer for an earlier search text.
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
