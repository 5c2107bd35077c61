import {
  SuggestionType,
  type FavoriteRouteFragmentFragment,
  type Location,
  type RouteAutoSuggestion,
} from '@/backend/graphqlOperations';
import { t } from '@/utils/translate';
import { randomUUID } from '@/utils/uuid';
import { HERE, isHere, placeOf } from '@/signs/places';
import type {
  Position,
  RouteInput,
  RouteInputEnd,
  RouteplannerInputState,
  RouteplannerLocation,
  RouteplannerLocationItemData,
  RouteSearchParams,
} from './types';

export const getCurrentLocationOption = (): RouteplannerLocationItemData => ({
  id: 'current_location',
  title: t('current_location'),
  isCurrentLocation: true,
});

export const mapRouteAutoSuggest = ({
  id,
  name,
  address,
  type,
  coordinate,
}: RouteAutoSuggestion): RouteplannerLocationItemData => ({
  id,
  title: address || name || '',
  type: type ?? undefined,
  isCurrentLocation: false,
  location: placeOf({ coordinate }),
});

export const mapFavLocationToRouteplannerLocationItemData = ({
  id,
  name,
  alias,
  type,
  coordinate,
}: Location): RouteplannerLocationItemData => ({
  id,
  title: name ?? '',
  alias: alias ?? undefined,
  type: type ?? 'ADRES',
  isCurrentLocation: false,
  location: placeOf({ coordinate }),
});

const mapRouteEnd = (
  route: FavoriteRouteFragmentFragment,
  end: 'departure' | 'arrival',
): RouteplannerLocationItemData => {
  const { name, type, coordinate } = route[end] ?? {};
  return {
    id: `${route.id}-${end}`,
    title: name ?? '',
    type: type ?? 'ADRES',
    isCurrentLocation: isHere(coordinate),
    location: placeOf({ coordinate }),
  };
};

export const mapRouteDepartureToRouteplannerLocationItemData = (route: FavoriteRouteFragmentFragment) =>
  mapRouteEnd(route, 'departure');
export const mapRouteArrivalToRouteplannerLocationItemData = (route: FavoriteRouteFragmentFragment) =>
  mapRouteEnd(route, 'arrival');

export const mapRouteplannerLocationToRouteplannerLocationItemData = ({
  id,
  textValue = '',
  alias,
  type,
  location,
}: RouteplannerLocation): RouteplannerLocationItemData => ({
  id,
  title: textValue,
  alias,
  type,
  isCurrentLocation: false,
  location,
});

const suggestionTypes: readonly string[] = Object.values(SuggestionType);
const earlierSpellings = new Map<string, SuggestionType>([
  ['adres', 'ADRES'],
  ['halte', 'HALTE'],
  ['home', 'HOME'],
]);

/** Earlier versions stored other spellings. */
export const getSuggestionTypeForString = (text?: string | null): SuggestionType | undefined =>
  suggestionTypes.includes(text ?? '') ? (text as SuggestionType) : earlierSpellings.get(text ?? '');

const routeInputEnd = (field: RouteplannerInputState, position?: Position): RouteInputEnd => ({
  name: field.isCurrentLocation ? t('current_location') : (field.textValue ?? ''),
  coordinate: position && !field.isCurrentLocation ? { lt: position.latitude, ln: position.longitude } : HERE,
  type: getSuggestionTypeForString(field.routeplannerLocationItemData?.type),
});

export const constructRouteInput = (
  departure: RouteplannerInputState,
  arrival: RouteplannerInputState,
  {
    transports,
    transfers,
    maxWalkDistance,
  }: Pick<RouteSearchParams, 'transports' | 'transfers' | 'maxWalkDistance'>,
  departurePosition?: Position,
  arrivalPosition?: Position,
): RouteInput => ({
  id: randomUUID(),
  transports,
  transfers,
  maxWalkDistance,
  departure: routeInputEnd(departure, departurePosition),
  arrival: routeInputEnd(arrival, arrivalPosition),
});
