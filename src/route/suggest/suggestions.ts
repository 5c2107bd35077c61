import type { RouteplannerLocationItemData } from '../types';

type Places = RouteplannerLocationItemData[];

export const sanitize = (text: string) => text.toLowerCase();

/** Whether a place's name holds what was typed, to the letter: capitals alone don't count. */
export const matches = (text?: string, query?: string): boolean =>
  text !== undefined && query !== undefined && sanitize(text).includes(sanitize(query));

interface Known {
  favorites: Places;
  recents: Places;
}

export interface Lists {
  main: Places;
  /** Under a heading of their own. */
  recents: Places;
}

const isAt = ({ location }: RouteplannerLocationItemData) => {
  return (other: RouteplannerLocationItemData) =>
    other.location?.latitude === location?.latitude && other.location?.longitude === location?.longitude;
};

/** Before anything is typed. */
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

/** Each place where it stands first. */
const onceEach = (places: Places): Places =>
  places.filter(({ id }, index) => places.findIndex(place => place.id === id) === index);

/** What the phone itself knows of a text, the favorites first: one that was used lately is no second place. */
export const knownMatches = ({ favorites, recents }: Known, query: string): Places =>
  onceEach([...favorites, ...recents].filter(({ title }) => matches(title, query)));

/** The server's answer below what the phone knows. */
export const withAnswer = (known: Places, answer: Places): Places => onceEach([...known, ...answer]);
