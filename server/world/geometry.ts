import type { Coordinate } from './types';

/** In metres east and north of the city's centre. */
export type Point = readonly [x: number, y: number];

const CENTRE: Coordinate = { lt: 50.8503, ln: 4.3517 };
const METRES_A_DEGREE = 111_195;
/** The scale of the middle between the city and the region in the south; the error at either end is below 0.4 %. */
const METRES_A_DEGREE_EAST = METRES_A_DEGREE * Math.cos((50.7 * Math.PI) / 180);

export const toCoordinate = ([x, y]: Point): Coordinate => ({
  lt: round(CENTRE.lt + y / METRES_A_DEGREE, 6),
  ln: round(CENTRE.ln + x / METRES_A_DEGREE_EAST, 6),
});

export const toPoint = ({ lt, ln }: Coordinate): Point => [
  (ln - CENTRE.ln) * METRES_A_DEGREE_EAST,
  (lt - CENTRE.lt) * METRES_A_DEGREE,
];

/** Points written as "x y, x y". */
export const trace = (text: string): Point[] =>
  text.split(', ').map((pair): Point => {
    const [x, y] = pair.split(' ').map(Number);
    return [x!, y!];
  });

export const round = (value: number, decimals: number): number =>
  Math.round(value * 10 ** decimals) / 10 ** decimals;

export const distance = ([ax, ay]: Point, [bx, by]: Point): number => {
  // `Math.hypot` is several times slower, and this runs millions of times.
  return Math.sqrt((bx - ax) ** 2 + (by - ay) ** 2);
};

export const between = ([ax, ay]: Point, [bx, by]: Point, part: number): Point => [
  ax + (bx - ax) * part,
  ay + (by - ay) * part,
];

export const lengthOf = (path: readonly Point[]): number => {
  let length = 0;
  for (let i = 1; i < path.length; i++) length += distance(path[i - 1]!, path[i]!);
  return length;
};

/** In square metres; positive for a counterclockwise ring. */
export const areaOf = (ring: readonly Point[]): number => {
  let sum = 0;
  let [px, py] = ring[ring.length - 1]!;
  for (const [x, y] of ring) {
    sum += px * y - x * py;
    px = x;
    py = y;
  }
  return sum / 2;
};

export const isInside = ([x, y]: Point, ring: readonly Point[]): boolean => {
  let inside = false;
  let [px, py] = ring[ring.length - 1]!;
  for (const [qx, qy] of ring) {
    if (qy > y !== py > y && x < ((px - qx) * (y - qy)) / (py - qy) + qx) inside = !inside;
    px = qx;
    py = qy;
  }
  return inside;
};

export const middleOf = (ring: readonly Point[]): Point => {
  let x = 0;
  let y = 0;
  for (const point of ring) {
    x += point[0];
    y += point[1];
  }
  return [x / ring.length, y / ring.length];
};

/** A smooth curve through the given points, with a point about every `step` metres. */
export const curve = (through: readonly Point[], step = 60, closed = false): Point[] => {
  const count = through.length;
  const at = (i: number) =>
    closed ? through[(i + count) % count]! : through[Math.min(Math.max(i, 0), count - 1)]!;
  const points: Point[] = [];
  for (let i = 0; i < (closed ? count : count - 1); i++) {
    const [a, b, c, d] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
    const steps = Math.max(1, Math.round(distance(b, c) / step));
    for (let s = 0; s < steps; s++)
      points.push([bend(a[0], b[0], c[0], d[0], s / steps), bend(a[1], b[1], c[1], d[1], s / steps)]);
  }
  points.push(closed ? points[0]! : through[count - 1]!);
  return points;
};

const bend = (a: number, b: number, c: number, d: number, t: number): number =>
  0.5 * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);

/** The same path, moved to the left by `offset` metres. */
export const beside = (path: readonly Point[], offset: number): Point[] =>
  path.map((point, i) => {
    const [ax, ay] = path[Math.max(0, i - 1)]!;
    const [bx, by] = path[Math.min(path.length - 1, i + 1)]!;
    const length = Math.hypot(bx - ax, by - ay) || 1;
    return [point[0] - ((by - ay) / length) * offset, point[1] + ((bx - ax) / length) * offset];
  });

/** Degrees clockwise from north. */
export const headingOf = ([ax, ay]: Point, [bx, by]: Point): number =>
  (Math.round((Math.atan2(bx - ax, by - ay) * 180) / Math.PI) + 360) % 360;

/** The intersection of two segments, as fractions of the first and the second; undefined if there is none. */
export const crossing = (a: Point, b: Point, c: Point, d: Point): [number, number] | undefined => {
  const rx = b[0] - a[0];
  const ry = b[1] - a[1];
  const sx = d[0] - c[0];
  const sy = d[1] - c[1];
  const cross = rx * sy - ry * sx;
  if (Math.abs(cross) < 1e-9) return undefined;
  const t = ((c[0] - a[0]) * sy - (c[1] - a[1]) * sx) / cross;
  const u = ((c[0] - a[0]) * ry - (c[1] - a[1]) * rx) / cross;
  return t >= 0 && t <= 1 && u >= 0 && u <= 1 ? [t, u] : undefined;
};
