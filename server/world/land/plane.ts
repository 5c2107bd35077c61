import { areaOf, between, crossing, distance, type Point } from '../geometry';
import type { LocalName } from '../types';

export type WayKind = 'boulevard' | 'main' | 'street' | 'lane' | 'quay' | 'path' | 'rail' | 'limit';

/** A road or another line that divides the land, such as a railway or the town's border. */
export interface Way {
  kind: WayKind;
  name: LocalName;
  path: Point[];
}

/** A graph of the ways: crossings are nodes, connected by links in both directions. */
export interface Plane {
  points: Point[];
  links: Link[][];
  /** Without their loose ends. */
  ways: Way[];
}

export interface Link {
  to: number;
  way: Way;
}

export interface Face {
  ring: Point[];
  /** The way of each side of the ring, by index of its first point. */
  ways: Way[];
}

/** Creates the graph: intersections become nodes, and loose ends up to `stub` metres are removed. */
export const createPlane = (ways: Way[], stub = 90): Plane => {
  const plane: Plane = { points: [], links: [], ways: [] };
  const ids = new Map<string, number>();
  const idOf = (point: Point) => {
    const key = `${Math.round(point[0] * 5)} ${Math.round(point[1] * 5)}`;
    let id = ids.get(key);
    if (id === undefined) {
      id = plane.points.push(point) - 1;
      plane.links.push([]);
      ids.set(key, id);
    }
    return id;
  };
  const tracks = new Map(ways.map(way => [way, { way, nodes: [] as number[] }]));
  const sides = ways.flatMap(way => way.path.slice(1).map((end, i) => ({ way, start: way.path[i]!, end })));
  const cuts = sides.map((): number[] => [0, 1]);
  const order = sides.map((_, i) => i).toSorted((a, b) => westOf(sides[a]!) - westOf(sides[b]!));
  for (let m = 0; m < order.length; m++) {
    const i = order[m]!;
    const east = Math.max(sides[i]!.start[0], sides[i]!.end[0]);
    for (let n = m + 1; n < order.length && westOf(sides[order[n]!]!) <= east; n++) {
      const j = order[n]!;
      const met = meet(sides[i]!, sides[j]!);
      if (!met) continue;
      cuts[i]!.push(met[0]);
      cuts[j]!.push(met[1]);
    }
  }
  sides.forEach(({ way, start, end }, i) => {
    const stops = cuts[i]!.toSorted((a, b) => a - b).map(part => idOf(between(start, end, part)));
    for (let s = 1; s < stops.length; s++) link(plane, stops[s - 1]!, stops[s]!, way);
    tracks.get(way)!.nodes.push(...stops);
  });
  cutLooseEnds(plane, stub);
  const isLinked = (a: number, b?: number) => plane.links[a]!.some(({ to }) => to === b);
  for (const { way, nodes } of tracks.values()) {
    const each = nodes.filter((node, i) => node !== nodes[i - 1]);
    const kept = each.filter((node, i) => isLinked(node, each[i - 1]) || isLinked(node, each[i + 1]));
    plane.ways.push({ ...way, path: kept.map(node => plane.points[node]!) });
  }
  return plane;
};

interface Side {
  start: Point;
  end: Point;
}

const westOf = ({ start, end }: Side): number => Math.min(start[0], end[0]);

const meet = ({ start: a, end: b }: Side, { start: c, end: d }: Side): [number, number] | undefined => {
  if (Math.max(a[1], b[1]) < Math.min(c[1], d[1]) || Math.max(c[1], d[1]) < Math.min(a[1], b[1]))
    return undefined;
  return crossing(a, b, c, d);
};

const link = (plane: Plane, from: number, to: number, way: Way): void => {
  if (from === to || plane.links[from]!.some(existing => existing.to === to)) return;
  plane.links[from]!.push({ to, way });
  plane.links[to]!.push({ to: from, way });
};

const cutLooseEnds = ({ points, links }: Plane, stub: number): void => {
  for (let end = 0; end < points.length; end++) {
    const stretch = [end];
    let length = 0;
    while (links[stretch.at(-1)!]!.length === (stretch.length === 1 ? 1 : 2)) {
      const last = stretch.at(-1)!;
      const next = links[last]!.find(({ to }) => to !== stretch.at(-2))!.to;
      length += distance(points[last]!, points[next]!);
      stretch.push(next);
    }
    if (stretch.length === 1 || length > stub) continue;
    for (let i = 1; i < stretch.length; i++) {
      const [a, b] = [stretch[i - 1]!, stretch[i]!];
      links[a] = links[a]!.filter(({ to }) => to !== b);
      links[b] = links[b]!.filter(({ to }) => to !== a);
    }
  }
};

/** The areas between the ways, as counterclockwise rings. */
export const facesOf = ({ points, links }: Plane): Face[] => {
  const sorted = links.map((list, from) =>
    list.toSorted((a, b) => angle(points[from]!, points[a.to]!) - angle(points[from]!, points[b.to]!)),
  );
  const seen = new Set<string>();
  const faces: Face[] = [];
  sorted.forEach((list, start) => {
    for (const first of list) {
      const face: Face = { ring: [], ways: [] };
      let from = start;
      let side = first;
      while (!seen.has(`${from} ${side.to}`)) {
        seen.add(`${from} ${side.to}`);
        face.ring.push(points[from]!);
        face.ways.push(side.way);
        const around = sorted[side.to]!;
        const back = around.findIndex(({ to }) => to === from);
        from = side.to;
        side = around[(back + around.length - 1) % around.length]!;
      }
      if (face.ring.length > 2 && areaOf(face.ring) > 50) faces.push(face);
    }
  });
  return faces;
};

const angle = ([ax, ay]: Point, [bx, by]: Point): number => Math.atan2(by - ay, bx - ax);
