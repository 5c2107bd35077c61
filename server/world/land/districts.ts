import { areaOf, between, distance, isInside, middleOf, type Point } from '../geometry';
import { createRandom, fractionOf } from '../random';
import type { LocalName } from '../types';
import { Crossings, divide } from './blocks';
import type { Land } from './land';
import { facesOf, type Face, type Way } from './plane';
import { createStreetNames } from './streetNames';

export type Use = 'built' | 'works' | 'square' | 'park' | 'wood' | 'field' | 'water';

export interface Block extends Face {
  use: Use;
}

export interface Districts {
  blocks: Block[];
  /** Large areas with houses. */
  quarters: Point[][];
  /** The small streets between the blocks. */
  streets: Way[];
}

const HEART: Point = [55, 45];

/** Fills the land between the main roads with streets and blocks, which are smaller near the centre of a town. */
export const createDistricts = (land: Land): Districts => {
  const random = createRandom(land.seed + 3);
  const streets: Way[] = [];
  const blocks: Block[] = [];
  const built: Point[][] = [];
  const cityNames = createStreetNames(random);
  const ends = new Crossings();
  const cityLimit = land.plan.ways.find(({ kind }) => kind === 'limit')!.path;
  const limits = [cityLimit, ...land.villages.map(({ limit }) => limit)];

  for (const face of facesOf(land.plane)) {
    const inner = insideOf(face.ring);
    const town = limits.findIndex(limit => isInside(inner, limit));
    if (town < 0) continue;
    const use = landUseAt(inner, face, land);
    if (use) {
      blocks.push({ ...face, use });
      continue;
    }
    const names = town === 0 ? cityNames : inFrench(createStreetNames(random));
    const nameStreet = (length: number): Way => {
      const street: Way = { kind: 'street', name: names(length), path: [] };
      streets.push(street);
      return street;
    };
    const grain = ([x, y]: Point) => (town === 0 ? grainAt(Math.hypot(x, y)) : 17_000);
    const quarters =
      town === 0 && Math.hypot(...inner) > 2500
        ? divide(face, () => 260_000, random, nameStreet, ends)
        : [face];
    for (const quarter of quarters) {
      const open = town === 0 ? openLandAt(middleOf(quarter.ring), land.seed) : undefined;
      if (open) {
        blocks.push({ ...quarter, use: open });
        continue;
      }
      built.push(quarter.ring);
      for (const block of divide(quarter, grain, random, nameStreet, ends)) {
        blocks.push({ ...block, use: smallUseOf(block.ring, land.seed) });
      }
    }
  }
  return { blocks, quarters: built, streets };
};

/** The villages are in the French-speaking part. */
const inFrench =
  (names: (length: number) => LocalName): ((length: number) => LocalName) =>
  length => {
    const { fr } = names(length);
    return { nl: fr, fr };
  };

const grainAt = (reach: number): number => {
  if (reach < 480) return 6200;
  if (reach < 1250) return 10_500;
  return reach < 2750 ? 18_500 : 32_000;
};

const landUseAt = (inner: Point, face: Face, { plan }: Land): Use | undefined => {
  if (isInside(HEART, face.ring)) return 'square';
  if (
    plan.water.some(({ path, width }) =>
      path.some((point, i) => i > 0 && gapTo(inner, path[i - 1]!, point) < width / 2),
    )
  )
    return 'water';
  return plan.greens.find(({ ring }) => isInside(inner, ring))?.kind;
};

/** Narrow areas between streets and some blocks are parks; the old town has small squares. */
const smallUseOf = (ring: Point[], seed: number): Use => {
  const around = ring.reduce((sum, point, i) => sum + distance(point, ring[(i + 1) % ring.length]!), 0);
  if (areaOf(ring) / around ** 2 < 0.038) return 'park';
  const [x, y] = middleOf(ring);
  const luck = fractionOf(seed, Math.round(x), Math.round(y));
  if (luck < 0.035) return 'park';
  return luck < 0.065 && Math.hypot(x, y) < 1200 ? 'square' : 'built';
};

/** Outside the outer ring there are fields, woods and industry between the quarters. */
const openLandAt = ([x, y]: Point, seed: number): Use | undefined => {
  const reach = Math.hypot(x, y);
  if (reach < 2700) return undefined;
  const luck = fractionOf(seed, Math.round(x / 40), Math.round(y / 40));
  const openness = 0.25 + (reach - 2700) / 2600;
  if (luck > openness) return undefined;
  if (luck < 0.09) return 'works';
  return luck < openness * 0.3 ? 'wood' : 'field';
};

/** A point just inside the longest side of the ring. */
const insideOf = (ring: Point[]): Point => {
  let best = 0;
  let longest = 0;
  ring.forEach((point, i) => {
    const length = distance(point, ring[(i + 1) % ring.length]!);
    if (length > longest) [longest, best] = [length, i];
  });
  const a = ring[best]!;
  const b = ring[(best + 1) % ring.length]!;
  const [x, y] = between(a, b, 0.5);
  const depth = Math.min(12, longest / 3);
  return [x - ((b[1] - a[1]) / longest) * depth, y + ((b[0] - a[0]) / longest) * depth];
};

const gapTo = (point: Point, a: Point, b: Point): number => {
  const length = distance(a, b) || 1;
  const along = ((point[0] - a[0]) * (b[0] - a[0]) + (point[1] - a[1]) * (b[1] - a[1])) / length ** 2;
  return distance(point, between(a, b, Math.min(1, Math.max(0, along))));
};
