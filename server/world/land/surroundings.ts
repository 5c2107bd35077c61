import { between, curve, distance, trace, type Point } from '../geometry';
import { readName, readNames } from '../names';
import { createRandom, type Random } from '../random';
import type { LocalName } from '../types';
import type { Land } from './land';

/** A simplified map of the wider area. */
interface Surroundings {
  towns: { name: LocalName; middle: Point; ring: Point[]; isLarge: boolean }[];
  motorways: { name: string; path: Point[] }[];
  roads: Point[][];
  rails: Point[][];
  rivers: { name: LocalName; path: Point[] }[];
  woods: Point[][];
}

/** Name (or Dutch|French), kilometres east and north of the city's centre, and size in kilometres. */
const TOWNS = readNames(`
Houtem-aan-de-Beek -17 9 1.3; Merenbos 14 12 1.5; Kruisdonk 26 3 1.2; Wolvershage -29 -2 1.8
Oudelinde -9 17 1; Roosvoorde 33 17 2; Terheide -36 16 1.4; Hallebeek|Hallebecq -11 -12 1.4
Overlaar|Overlaer 14 -11 1.2; Brainval 6 -21 1.5; Nivremont -7 -27 1.6; Ottembourg 25 -20 1.7
Soignemont -23 -33 1.5; Charlemarche 2 -49 3; Fleurimont 21 -42 1.4; Binchaux -14 -50 1.6
Namoise 39 -45 2.6; Thuillies-le-Bois -2 -62 1; Couvinelle 11 -74 1.1; Dinantelle 38 -66 1.2
Montaigle -32 -48 2.4; Gembleuse 32 -33 1.3; Philippecourt 17 -61 1; Chimelles -15 -77 0.9
`);

/** The indexes of the places that each motorway connects; -1 is the city. */
const MOTORWAYS: [name: string, ...towns: number[]][] = [
  ['A4', 6, 3, 7, 9, 13, 18],
  ['A7', 5, 2, 8, 9, 10, 12, 20],
  ['A12', 4, 0, 7, 10, 15],
  ['A15', 20, 15, 13, 14, 16],
  ['A21', 5, 2, 11, 21, 16, 19],
];
const ROADS: number[][] = [
  [-1, 0, 6],
  [-1, 1, 5],
  [-1, 2],
  [-1, 3],
  [-1, 4],
  [-1, 7, 10],
  [-1, 8, 11],
  [9, 10, 12],
  [9, 11],
  [13, 17, 23],
  [13, 22, 18],
  [14, 21],
  [16, 19],
  [15, 20],
  [12, 15],
  [22, 19],
  [17, 18],
  [14, 13],
];
const RAILS: number[][] = [
  [-1, 1, 5],
  [-1, 4, 0, 6],
  [0, 3, 20],
  [13, 16, 19],
  [13, 15, 20],
  [13, 17, 18],
  [11, 21, 16],
];

export const drawSurroundings = ({ seed, plan }: Land): Surroundings => {
  const random = createRandom(seed + 11);
  const towns = TOWNS.map(entry => {
    const [name = '', ...figures] = entry.split(' ');
    const [x = 0, y = 0, size = 1] = figures.map(Number);
    const middle: Point = [x * 1000, y * 1000];
    return { name: readName(name), middle, ring: blob(middle, size * 1000, random), isLarge: size >= 1.8 };
  });
  const roadsOut = plan.ways.filter(({ kind }) => kind === 'main').map(({ path }) => path.at(-1)!);
  const railOut = plan.rail.at(-1)!;

  /** A line through towns. In the city it starts where a road or the railway ends. */
  const through = (stops: number[], exits: Point[], aside = 0): Point[] => {
    const places = stops.map((stop, i): Point => {
      if (stop < 0) return nearest(exits, towns[stops[i + 1]!]!.middle);
      const [x, y] = towns[stop]!.middle;
      return [x + aside, y + aside * 0.6];
    });
    const bent = places.flatMap((here, i): Point[] => {
      const next = places[i + 1];
      if (!next) return [here];
      const lean = (random() - 0.5) * 0.16;
      const [x, y] = between(here, next, 0.5);
      return [here, [x + (next[1] - here[1]) * lean, y - (next[0] - here[0]) * lean]];
    });
    return curve(bent, 900);
  };
  return {
    towns,
    motorways: MOTORWAYS.map(([name, ...stops]) => ({ name, path: through(stops, [], 2600) })),
    roads: ROADS.map(stops => through(stops, roadsOut)),
    rails: RAILS.map(stops => through(stops, [railOut], -500)),
    rivers: [
      {
        name: { nl: 'Kolenvaart', fr: 'Canal au Charbon' },
        path: curve(trace('-4800 1750, -9000 2300, -16500 900, -24500 4200, -36000 3800, -52000 7000'), 600),
      },
      {
        name: { nl: 'Velde', fr: 'Velde' },
        path: curve(
          trace('-3300 -4700, -6200 -9500, -8300 -15000, -5200 -22000, -9800 -31000, -8000 -41000'),
          500,
        ),
      },
      {
        name: { nl: 'Velde', fr: 'Velde' },
        path: curve(trace('1750 4700, 3800 9000, 2500 15500, 7600 22000, 6500 32000'), 500),
      },
      {
        name: { nl: 'Brelle', fr: 'Brelle' },
        path: curve(trace('2000 -42500, -3500 -46000, -12000 -53000, -22000 -55000, -40000 -62000'), 600),
      },
      {
        name: { nl: 'Brelle', fr: 'Brelle' },
        path: curve(trace('14500 -29500, 23000 -33000, 34000 -44000, 41000 -47500, 55000 -43000'), 600),
      },
    ],
    woods: Array.from({ length: 75 }, () => {
      const middle: Point = [-45_000 + random() * 100_000, -92_000 + random() * 120_000];
      return { middle, size: 500 + random() ** 2 * (middle[1] < -45_000 ? 5200 : 2400) };
    })
      .filter(
        ({ middle: [x, y], size }) =>
          Math.hypot(x, y) > 6200 + size && Math.hypot(x - 8860, y + 36_070) > 7400 + size,
      )
      .map(({ middle, size }) => blob(middle, size, random)),
  };
};

const nearest = (places: Point[], to: Point): Point =>
  places.toSorted((a, b) => distance(a, to) - distance(b, to))[0]!;

const blob = ([x, y]: Point, size: number, random: Random): Point[] => {
  const corners = Array.from({ length: 8 }, (_, i): Point => {
    const turn = (i / 8) * Math.PI * 2;
    const reach = size * (0.6 + random() * 0.7);
    return [x + Math.cos(turn) * reach, y + Math.sin(turn) * reach];
  });
  return curve(corners, size / 3, true);
};
