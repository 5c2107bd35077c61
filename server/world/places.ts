import { between, distance, toCoordinate, toPoint, type Point } from './geometry';
import { readName, readNames } from './names';
import { fractionOf } from './random';
import type { Coordinate, Line, LocalName, Stop, Street, Town } from './types';
import { wordsOf } from './words';

export type PlaceKind = 'address' | 'stop' | 'station' | 'school' | 'shop' | 'work' | 'home';

/** A possible destination. */
export interface Place {
  id: string;
  kind: PlaceKind;
  name: LocalName;
  town: Town;
  coordinate: Coordinate;
}

/** Searches places by name, street or town: matching names first, then by distance. */
export type FindPlaces = (query: string, near?: Coordinate) => Place[];

interface Entry {
  place: Place;
  names: string[];
  words: string[];
  point: Point;
  street?: Street;
}

/** Places of interest; in the villages with French names only. */
const LANDMARKS: [kind: PlaceKind, inTown: string, inVillages: string][] = [
  [
    'school',
    `Sint-Jorisschool|École Saint-Georges; Basisschool De Krekel|École fondamentale Le Grillon
Atheneum Zuid|Athénée du Midi; Hogeschool Velde|Haute École de la Velde
Technisch Instituut Noord|Institut technique Nord; Muziekschool|École de musique`,
    'École communale; Athénée',
  ],
  [
    'shop',
    `Ravelowinkel Stadsplein|Boutique Ravelo Place de la Ville; Ravelowinkel Centraal|Boutique Ravelo Central
Ravelowinkel Haven|Boutique Ravelo Port`,
    'Boutique Ravelo',
  ],
  [
    'work',
    `Bedrijvenpark De Velde|Parc d'activités de la Velde; Havenkantoor|Capitainerie
Kantorenpark Ring|Parc de bureaux du Ring; Ateliers Sainte-Barbe`,
    'Zone artisanale',
  ],
  [
    'home',
    `Woonzorgcentrum De Linde|Maison de repos Le Tilleul; Residentie Koningspark|Résidence Parc Royal
Studentenhuis Academie|Maison des étudiants`,
    'Résidence des Crêtes',
  ],
];

/** The length of street per house number; even and odd numbers are on opposite sides. */
const A_HOUSE = 5;

export const createPlaces = (streets: Street[], stops: Stop[], lines: Line[], towns: Town[]): FindPlaces => {
  const isTrainStop = ({ id }: Stop) =>
    lines.some(({ travelType, stopIds }) => travelType === 'train' && stopIds.includes(id));
  const isInUse = ({ state }: Stop) => !['removed', 'removed-alone', 'redirected', 'ended'].includes(state);
  const entries: Entry[] = [
    ...stops
      .filter(isInUse)
      .map(stop =>
        entryOf(
          { ...stop, id: `stop-${stop.id}`, kind: isTrainStop(stop) ? 'station' : 'stop' },
          stop.street,
        ),
      ),
    ...placeLandmarks(streets, towns),
    ...streets.map((street, i) => {
      const place: Place = { ...street, id: `street-${i}`, kind: 'address', coordinate: along(street, 0.5) };
      return { ...entryOf(place), street };
    }),
  ];

  return (query, near) => {
    const text = query.slice(0, 100);
    const typed = wordsOf(text);
    const house = houseFrom(text);
    const here: Point = near ? toPoint(near) : [0, 0];
    return entries
      .flatMap(entry => {
        const wanted = entry.street && house ? house.street : typed;
        if (!wanted.length || !wanted.every(isIn(entry.words))) return [];
        return [{ entry, rank: rankOf(wanted, entry), metres: distance(here, entry.point) }];
      })
      .sort((a, b) => a.rank - b.rank || a.metres - b.metres)
      .map(({ entry: { place, street } }) =>
        street && house ? houseIn(street, place, house.number) : place,
      );
  };
};

/**
 * Such as "4", "4a", "4 a" and "4-6". Postal codes have more digits. If nothing else is typed, the "a" of "4 a" begins
 * the street's name.
 */
const HOUSE =
  /(?<![\p{L}\p{N}])\d{1,3}( ?[a-z](?<!^\d+ [a-z]$))?( ?\p{Pd} ?\d{1,3}( ?[a-z])?)?(?![\p{L}\p{N}])/iu;

/** The house number in an address, and the other words, without the number of a letter box. */
const houseFrom = (text: string) => {
  const found = HOUSE.exec(text);
  if (!found) return undefined;
  const [number] = found;
  const before = wordsOf(text.slice(0, found.index));
  const after = wordsOf(text.slice(found.index + number.length));
  const hasBox = /^(bus|boite|bte|box)$/.test(after[0] ?? '');
  const street = [...before, ...after.slice(hasBox ? 2 : 0)];
  return street.length ? { number: number.replaceAll(' ', '').toUpperCase(), street } : undefined;
};

const isIn = (words: string[]) => (part: string) => words.some(word => word.startsWith(part));

/** 0 if the name starts with the text, 1 if it contains it, 2 if only the location matches. */
const rankOf = (typed: string[], { place: { name }, names }: Entry): number => {
  if ([name.nl, name.fr].some(text => wordsOf(text)[0]?.startsWith(typed[0]!))) return 0;
  return typed.some(isIn(names)) ? 1 : 2;
};

const entryOf = ({ id, kind, name, town, coordinate }: Place, street?: LocalName): Entry => {
  const names = wordsOf(name.nl, name.fr);
  const around = wordsOf(street?.nl ?? '', street?.fr ?? '', town.name.nl, town.name.fr, town.postalCode);
  return {
    place: { id, kind, name, town, coordinate },
    names,
    words: [...names, ...around],
    point: toPoint(coordinate),
  };
};

const placeLandmarks = (streets: Street[], towns: Town[]): Entry[] =>
  towns.flatMap((town, t) => {
    const own = streets.filter(street => street.town === town);
    return LANDMARKS.flatMap(([kind, inTown, inVillages], k) =>
      readNames(town.isCity ? inTown : inVillages).map((text, i) => {
        const street = own[Math.floor(fractionOf(t, k, i) * own.length)]!;
        const name = town.isCity ? readName(text) : readName(`${text} de ${town.name.fr}`);
        const place: Place = { id: `${kind}-${t}-${i}`, kind, name, town, coordinate: along(street, 0.3) };
        return entryOf(place, street.name);
      }),
    );
  });

const houseIn = (street: Street, place: Place, number: string): Place => {
  const length = lengthOf(street.paths[0]!);
  const { nl, fr } = place.name;
  return {
    ...place,
    id: `${place.id}-${number}`,
    name: { nl: `${nl} ${number}`, fr: `${fr} ${number}` },
    coordinate: along(street, Math.min(1, (Number.parseInt(number) * A_HOUSE) / length)),
  };
};

const lengthOf = (path: Coordinate[]): number =>
  path.slice(1).reduce((sum, end, i) => sum + distance(toPoint(path[i]!), toPoint(end)), 0) || 1;

/** A position on the street's first part, from 0 to 1. */
const along = ({ paths: [path] }: Street, part: number): Coordinate => {
  let rest = lengthOf(path!) * part;
  for (let i = 1; i < path!.length; i++) {
    const [a, b] = [toPoint(path![i - 1]!), toPoint(path![i]!)];
    const length = distance(a, b);
    if (rest <= length && length > 0) return toCoordinate(between(a, b, rest / length));
    rest -= length;
  }
  return path!.at(-1)!;
};
