import { between, curve, distance, trace, type Point } from '../geometry';
import type { Random } from '../random';
import type { LocalName } from '../types';
import type { Way } from './plane';

export interface Village {
  name: LocalName;
  postalCode: string;
  middle: Point;
  radius: number;
  limit: Point[];
}

const VILLAGES: [name: string, postalCode: string, x: number, y: number, radius: number][] = [
  ['Rivecourt', '6290', 8860, -36070, 700],
  ['Hautefagne', '6291', 5150, -33100, 380],
  ['Sart-les-Aulnes', '6292', 12700, -33900, 400],
  ['Bois-Renaud', '6293', 13100, -38700, 320],
  ['Pont-à-Brelle', '6294', 8350, -40300, 450],
  ['Saint-Amé', '6295', 4300, -38300, 340],
];

/** The villages that each road connects, by index, and its name. */
const ROADS: [from: number, to: number, name: string][] = [
  [0, 1, 'Rue de Hautefagne'],
  [0, 2, 'Route des Aulnes'],
  [0, 3, 'Rue du Bois'],
  [0, 4, 'Route de la Brelle'],
  [0, 5, 'Rue Saint-Amé'],
  [1, 2, 'Chemin des Crêtes'],
  [2, 3, 'Route des Étangs'],
  [3, 4, 'Chemin du Gué'],
  [4, 5, 'Rue des Carrières'],
  [5, 1, 'Chemin des Fagnes'],
];

export interface Region {
  villages: Village[];
  ways: Way[];
  river: Point[];
}

/** The villages in the south, with the road and the railway from the city. */
export const drawRegion = (random: Random, cityRoad: Point, cityRail: Point): Region => {
  const bow = (a: Point, b: Point, size: number): Point => {
    const [x, y] = between(a, b, 0.5);
    const lean = (random() - 0.5) * 2 * size;
    return [x + (b[1] - a[1]) * lean, y - (b[0] - a[0]) * lean];
  };
  const villages = VILLAGES.map(([name, postalCode, x, y, radius]): Village => {
    const middle: Point = [x, y];
    const corners = Array.from({ length: 9 }, (_, i): Point => {
      const turn = (i / 9) * Math.PI * 2;
      const reach = radius * (0.65 + random() * 0.75);
      return [x + Math.cos(turn) * reach, y + Math.sin(turn) * reach];
    });
    return { name: { nl: name, fr: name }, postalCode, middle, radius, limit: curve(corners, 70, true) };
  });
  const way = (kind: Way['kind'], name: string, path: Point[], step = 90): Way => ({
    kind,
    name: { nl: name, fr: name },
    path: curve(path, step),
  });
  const roads = ROADS.map(([from, to, name]) => {
    const [a, b] = [villages[from]!.middle, villages[to]!.middle];
    return way('main', name, [a, bow(a, b, 0.12), b]);
  });
  const [x, y] = villages[0]!.middle;
  return {
    villages,
    river: curve(
      trace('2000 -42500, 5200 -40900, 7900 -40650, 10200 -37400, 9700 -34900, 10900 -31500, 14500 -29500'),
      150,
    ),
    ways: [
      ...roads,
      ...villages.map(({ limit }): Way => ({ kind: 'limit', name: { nl: '', fr: '' }, path: limit })),
      way(
        'main',
        'Steenweg op Rivecourt',
        [cityRoad, [3600, -9500], [5900, -17500], [6900, -26500], [8300, -32500], [x, y]],
        250,
      ),
      way(
        'rail',
        '',
        [
          cityRail,
          [900, -9000],
          [4100, -17000],
          [7800, -25000],
          [9500, -33000],
          [x + 420, y + 60],
          [8700, -40200],
          [6400, -44500],
          [2200, -48700],
        ],
        120,
      ),
    ],
  };
};

export const villageAt = (villages: Village[], point: Point): Village | undefined =>
  villages.find(({ middle, radius }) => distance(middle, point) < radius * 2.8);
