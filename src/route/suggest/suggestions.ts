import type { RouteplannerLocationItemData } from '../types';

type Places = RouteplannerLocationItemData[];

export const sanitize = (text: string) => text.toLowerCase();

/** Whether the name contains the search text, ignoring case. */
export const matches = (text?: string, query?: string): boolean =>
  text !== undefined && query !== undefined && sanitize(text).includes(sanitize(query));

interface Known {
  favorites: Places;
  recents: Places;
}

export interface Lists {
  main: Places;
  /** Listed under their own title. */
  recents: Places;
}

const isAt = ({ location }: RouteplannerLocationItemData) => {
  return (other: RouteplannerLocationItemData) =>
    other.location?.latitude === location?.latitude && other.location?.longitude === location?.longitude;
};

/** The lists before anything is typed. */
export const initialLists = (
  { favorites, recents }: Known,
  {
    currentLocation,
    showFavorites,
  }: { currentLocation?: RouteplannerLocationItemData; showFavorites: boolean },
): Lists => ({
  main: [...(currentLocation ? [currentLocation] : []), ...(showFavorites ? favorites : [])],
  recents: recents.filter(
    recent =>
      !favorites.some(favorite => favorite.id === recent.id || (recent.location && isAt(recent)(favorite))),
  ),
});

/** Removes duplicates, keeping the first. */
const onceEach = (places: Places): Places =>
  places.filter(({ id }, index) => places.findIndex(place => place.id === id) === index);

/** Matching places on the phone, favorites first. */
export const knownMatches = ({ favorites, recents }: Known, query: string): Places =>
  onceEach([...favorites, ...recents].filter(({ title }) => matches(title, query)));

/** Appends the server's results to the places from the phone. */
export const withAnswer = (known: Places, answer: Places): Places => onceEach([...known, ...answer]);
