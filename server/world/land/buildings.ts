import { areaOf, distance, middleOf, type Point } from '../geometry';
import { createRandom, fractionOf, type Random } from '../random';
import type { Block } from './districts';
import type { WayKind } from './plane';

/** The arrangement of houses along a street, in metres. */
interface Style {
  width: [least: number, most: number];
  depth: [least: number, most: number];
  /** Between the pavement and the house. */
  garden: number;
  /** How often and how far houses are separated. */
  gap: [chance: number, least: number, most: number];
}

const OLD_TOWN: Style = { width: [7, 15], depth: [11, 15], garden: 0, gap: [0.02, 3, 5] };
const TERRACES: Style = { width: [18, 42], depth: [11, 14], garden: 0.5, gap: [0.1, 4, 14] };
const GARDENS: Style = { width: [30, 66], depth: [9, 12], garden: 4, gap: [0.7, 7, 18] };
const VILLAS: Style = { width: [13, 22], depth: [9, 13], garden: 8, gap: [1, 18, 38] };
const WORKS: Style = { width: [45, 110], depth: [28, 50], garden: 12, gap: [1, 14, 40] };

/** From the middle of the way to the edge of the pavement. */
const HALF_WIDTH: Record<WayKind, number> = {
  boulevard: 17,
  main: 11,
  street: 6.5,
  lane: 5,
  quay: 7,
  path: 5,
  rail: 14,
  limit: 6,
};

/** The footprints of the houses round a block. */
export const buildOn = (block: Block, seed: number): Point[][] => {
  const middle = middleOf(block.ring);
  const random = createRandom(
    Math.floor(fractionOf(seed, Math.round(middle[0]), Math.round(middle[1])) * 1e9),
  );
  const style = block.use === 'works' ? WORKS : styleAt(middle);
  const front = frontsOf(block, style.garden);
  const around = front.reduce((sum, point, i) => sum + distance(point, front[(i + 1) % front.length]!), 0);
  const room = (2 * areaOf(front)) / around;
  if (!(room > 8)) return [];
  if (room < 15 && style !== VILLAS) return [front];
  return front.flatMap((point, i) => buildAlong(front, i, point, style, room * 0.42, random));
};

const styleAt = ([x, y]: Point): Style => {
  const reach = Math.hypot(x, y);
  if (reach < 620) return OLD_TOWN;
  if (reach < 1300) return TERRACES;
  return reach < 2900 ? GARDENS : VILLAS;
};

const buildAlong = (
  front: Point[],
  i: number,
  a: Point,
  style: Style,
  room: number,
  random: Random,
): Point[][] => {
  const b = front[(i + 1) % front.length]!;
  const c = front[(i + 2) % front.length]!;
  const length = distance(a, b);
  const along = direction(a, b);
  const next = direction(b, c);
  const sine = along[0] * next[1] - along[1] * next[0];
  const cosine = along[0] * next[0] + along[1] * next[1];
  // The corner belongs to the next side's first house; at an acute corner it takes more of this side.
  const corner = sine > 0.2 ? (Math.min(style.depth[1], room) * (1 - cosine)) / sine : 0;
  const end = length - corner;
  const at = (far: number, deep: number): Point => [
    a[0] + along[0] * far - along[1] * deep,
    a[1] + along[1] * far + along[0] * deep,
  ];
  const houses: Point[][] = [];
  let far = 0;
  while (end - far > 6) {
    const rest = end - far;
    const wanted = pickFrom(style.width, random);
    const width = rest - wanted < style.width[0] ? Math.min(rest, style.width[1] * 1.3) : wanted;
    const depth = Math.min(room, pickFrom(style.depth, random));
    if (depth > 5) houses.push([at(far, 0), at(far + width, 0), at(far + width, depth), at(far, depth)]);
    far += width;
    if (random() < style.gap[0]) far += pickFrom([style.gap[1], style.gap[2]], random);
  }
  return houses;
};

/** The building line: each side moved inwards by half the street's width. */
const frontsOf = ({ ring, ways }: Block, garden: number): Point[] => {
  const { corners, kinds } = withoutBends(
    ring,
    ways.map(({ kind }) => kind),
  );
  return corners.map((corner, i) => {
    const before = corners[(i + corners.length - 1) % corners.length]!;
    const after = corners[(i + 1) % corners.length]!;
    const first = HALF_WIDTH[kinds[(i + kinds.length - 1) % kinds.length]!] + garden;
    const second = HALF_WIDTH[kinds[i]!] + garden;
    const u = direction(before, corner);
    const v = direction(corner, after);
    const sine = u[0] * v[1] - u[1] * v[0];
    if (Math.abs(sine) < 0.2) return [corner[0] - v[1] * second, corner[1] + v[0] * second];
    return [
      corner[0] + (v[0] * first - u[0] * second) / sine,
      corner[1] + (v[1] * first - u[1] * second) / sine,
    ];
  });
};

/** Removes points that are nearly on a straight line. */
const withoutBends = (ring: Point[], kinds: WayKind[]): { corners: Point[]; kinds: WayKind[] } => {
  const kept = ring.flatMap((point, i) => {
    const u = direction(ring[(i + ring.length - 1) % ring.length]!, point);
    const v = direction(point, ring[(i + 1) % ring.length]!);
    const isStraight = Math.abs(u[0] * v[1] - u[1] * v[0]) < 0.03;
    return isStraight && kinds[i] === kinds[(i + kinds.length - 1) % kinds.length] ? [] : [i];
  });
  return { corners: kept.map(i => ring[i]!), kinds: kept.map(i => kinds[i]!) };
};

const direction = (a: Point, b: Point): Point => {
  const length = distance(a, b) || 1;
  return [(b[0] - a[0]) / length, (b[1] - a[1]) / length];
};

const pickFrom = ([least, most]: [number, number], random: Random) => least + random() * (most - least);
