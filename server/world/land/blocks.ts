import { areaOf, between, crossing, distance, middleOf, type Point } from '../geometry';
import type { Random } from '../random';
import type { Face, Way } from './plane';

/** The maximum size of a block in square metres, by position. */
type Grain = (middle: Point) => number;

interface Cut {
  from: Spot;
  to: Spot;
  score: number;
}

/** A point on the edge of a ring. */
interface Spot {
  side: number;
  point: Point;
}

/** In metres: streets on opposite sides that end this close are joined at one crossing. */
const SNAP = 28;
const TRIES = 14;

/**
 * Divides land into blocks. Each new street starts at about a right angle from an existing one, so the streets follow
 * the curves of the main roads.
 */
export const divide = (
  land: Face,
  grain: Grain,
  random: Random,
  nameStreet: (length: number) => Way,
  ends: Crossings,
): Face[] => {
  const area = areaOf(land.ring);
  if (area < grain(middleOf(land.ring)) * (0.75 + random() * 0.7)) return [land];
  const cut = bestCut(land, area, random, ends);
  if (!cut) return [land];
  const street = nameStreet(distance(cut.from.point, cut.to.point));
  street.path = [cut.from.point, cut.to.point];
  ends.add(cut.from.point);
  ends.add(cut.to.point);
  return split(land, cut, street).flatMap(half => divide(half, grain, random, nameStreet, ends));
};

const bestCut = (land: Face, area: number, random: Random, ends: Crossings): Cut | undefined => {
  const { ring } = land;
  const lengths = ring.map((point, i) => distance(point, ring[(i + 1) % ring.length]!));
  const around = lengths.reduce((sum, length) => sum + length, 0);
  let best: Cut | undefined;
  for (let t = 0; t < TRIES; t++) {
    let along = ((t + random()) / TRIES) * around;
    let side = 0;
    while (along > lengths[side]! && side < ring.length - 1) along -= lengths[side++]!;
    const start = between(ring[side]!, ring[(side + 1) % ring.length]!, Math.min(1, along / lengths[side]!));
    const from = ends.snap({ side, point: start }, ring);
    const hit = across(ring, from, (random() - 0.5) * 0.16);
    if (!hit) continue;
    const to = ends.snap(hit, ring);
    if (to.side === from.side) continue;
    const length = distance(from.point, to.point);
    const part = Math.abs(areaOf(ringBetween(ring, from, to))) / area;
    if (part < 0.12 || part > 0.88) continue;
    let score = Math.abs(part - 0.5) * 2.2 + length / Math.sqrt(area) + slant(ring, from, to);
    if (best && score >= best.score) continue;
    if (isByCorner(from.point, ring, ends) || isByCorner(to.point, ring, ends)) score += 1.5;
    if (!best || score < best.score) best = { from, to, score };
  }
  return best;
};

/** Bends of a road don't count as corners, only crossings. */
const isByCorner = (point: Point, ring: readonly Point[], ends: Crossings): boolean =>
  ring.some(other => {
    const gap = distance(point, other);
    return gap > 1 && gap < 34 && ends.has(other);
  });

/** The first point of the ring straight across from this one. */
const across = (ring: readonly Point[], { side, point }: Spot, turn: number): Spot | undefined => {
  const a = ring[side]!;
  const b = ring[(side + 1) % ring.length]!;
  const inward = Math.atan2(b[1] - a[1], b[0] - a[0]) + Math.PI / 2 + turn;
  const far: Point = [point[0] + Math.cos(inward) * 5000, point[1] + Math.sin(inward) * 5000];
  const sideways = (other: Point) =>
    (far[0] - point[0]) * (other[1] - point[1]) - (far[1] - point[1]) * (other[0] - point[0]);
  let before = sideways(ring[0]!);
  let nearest = 1;
  let hit: Spot | undefined;
  for (let i = 0; i < ring.length; i++) {
    const after = sideways(ring[(i + 1) % ring.length]!);
    const isCrossed = before > 0 !== after > 0;
    before = after;
    if (i === side || !isCrossed) continue;
    const met = crossing(point, far, ring[i]!, ring[(i + 1) % ring.length]!);
    if (!met || met[0] >= nearest || met[0] < 0.001) continue;
    nearest = met[0];
    hit = { side: i, point: between(point, far, met[0]) };
  }
  return hit;
};

/** 0 for a street that arrives at a right angle, 1 for one that arrives along the side. */
const slant = (ring: readonly Point[], from: Spot, to: Spot): number => {
  const a = ring[to.side]!;
  const b = ring[(to.side + 1) % ring.length]!;
  const dot = (b[0] - a[0]) * (to.point[0] - from.point[0]) + (b[1] - a[1]) * (to.point[1] - from.point[1]);
  return Math.abs(dot) / (distance(a, b) * distance(from.point, to.point) || 1);
};

const ringBetween = (ring: readonly Point[], from: Spot, to: Spot): Point[] => {
  const points = [from.point];
  for (let i = (from.side + 1) % ring.length; ; i = (i + 1) % ring.length) {
    points.push(ring[i]!);
    if (i === to.side) break;
  }
  points.push(to.point);
  return points;
};

const split = ({ ring, ways }: Face, { from, to }: Cut, street: Way): Face[] =>
  [[from, to] as const, [to, from] as const].map(([start, end]) => {
    const count = ((end.side - start.side + ring.length) % ring.length) + 1;
    const sides = Array.from({ length: count }, (_, i) => ways[(start.side + i) % ring.length]!);
    return { ring: ringBetween(ring, start, end), ways: [...sides, street] };
  });

/** The ends of streets, so that a street on the other side of the road can continue there. */
export class Crossings {
  private readonly cells = new Map<number, Point[]>();

  add(point: Point): void {
    const key = keyOf(cellOf(point[0]), cellOf(point[1]));
    const cell = this.cells.get(key);
    if (cell) cell.push(point);
    else this.cells.set(key, [point]);
  }

  has(point: Point): boolean {
    return this.near(point, 1) !== undefined;
  }

  snap(spot: Spot, ring: readonly Point[]): Spot {
    const near = this.near(spot.point, SNAP);
    if (!near) return spot;
    for (const side of [
      spot.side,
      (spot.side + 1) % ring.length,
      (spot.side + ring.length - 1) % ring.length,
    ]) {
      const a = ring[side]!;
      const b = ring[(side + 1) % ring.length]!;
      if (Math.abs(distance(a, near) + distance(near, b) - distance(a, b)) < 0.05)
        return { side, point: near };
    }
    return spot;
  }

  private near([x, y]: Point, reach: number): Point | undefined {
    let found: Point | undefined;
    let gap = reach;
    for (let column = cellOf(x - reach); column <= cellOf(x + reach); column++) {
      for (let row = cellOf(y - reach); row <= cellOf(y + reach); row++) {
        for (const point of this.cells.get(keyOf(column, row)) ?? []) {
          const length = Math.hypot(point[0] - x, point[1] - y);
          if (length >= gap) continue;
          gap = length;
          found = point;
        }
      }
    }
    return found;
  }
}

const cellOf = (metres: number) => Math.floor(metres / SNAP);
const keyOf = (column: number, row: number) => column * 100_003 + row;
