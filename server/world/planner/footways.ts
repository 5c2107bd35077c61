import { distance, type Point } from '../geometry';
import { createPlane, type Way } from '../land/plane';

/** The distances from one place to all others, up to a limit. */
export interface Reach {
  /** In whole metres; infinite beyond the limit. */
  metresTo(spot: Spot): number;
  pathTo(spot: Spot): Point[];
}

/** A place with its nearest crossing. */
export interface Spot {
  point: Point;
  node: number;
}

export interface Footways {
  /** Undefined if there is no street nearby. */
  spot(point: Point): Spot | undefined;
  /** The nearest crossing. */
  crossingNear(point: Point): Spot | undefined;
  reach(from: Spot, limit: number): Reach;
}

/** In metres: the maximum distance of a place from a street. */
const FAR_FROM_STREETS = 1500;
/** In metres: shorter distances are walked in a straight line. */
const NEXT_DOOR = 60;

export const createFootways = (ways: Way[]): Footways => {
  const { points, links } = createPlane(
    ways.filter(({ kind }) => kind !== 'rail' && kind !== 'limit'),
    0,
  );
  const roads = links.map((list, from) =>
    list.map(({ to }) => ({ to, metres: distance(points[from]!, points[to]!) })),
  );
  const connected = largestPart(roads.map(list => list.map(({ to }) => to)));

  const nearest = (point: Point): number => {
    let node = -1;
    let gap = FAR_FROM_STREETS;
    for (const candidate of connected) {
      const metres = distance(points[candidate]!, point);
      if (metres < gap) [gap, node] = [metres, candidate];
    }
    return node;
  };

  return {
    spot(point) {
      const node = nearest(point);
      return node < 0 ? undefined : { point, node };
    },
    crossingNear(point) {
      const node = nearest(point);
      return node < 0 ? undefined : { point: points[node]!, node };
    },
    reach(from, limit) {
      const metres = new Float64Array(points.length).fill(Infinity);
      const before = new Int32Array(points.length).fill(-1);
      const open = new Heap();
      metres[from.node] = distance(from.point, points[from.node]!);
      open.push(from.node, metres[from.node]!);
      for (let node = open.pop(); node !== undefined; node = open.pop()) {
        const here = metres[node]!;
        for (const { to, metres: length } of roads[node]!) {
          if (here + length >= metres[to]! || here + length > limit) continue;
          metres[to] = here + length;
          before[to] = node;
          open.push(to, here + length);
        }
      }
      const straightTo = ({ point }: Spot) => distance(from.point, point);
      return {
        metresTo(spot) {
          if (straightTo(spot) < NEXT_DOOR) return Math.round(straightTo(spot));
          const all = metres[spot.node]! + distance(points[spot.node]!, spot.point);
          return all > limit ? Infinity : Math.round(all);
        },
        pathTo(spot) {
          const path = [spot.point];
          if (straightTo(spot) >= NEXT_DOOR)
            for (let node = spot.node; node >= 0; node = before[node]!) path.unshift(points[node]!);
          return [from.point, ...path];
        },
      };
    },
  };
};

/** The largest connected part of the graph, since some streets are isolated. */
const largestPart = (neighbours: number[][]): number[] => {
  const seen = new Set<number>();
  let largest: number[] = [];
  neighbours.forEach((_, start) => {
    if (seen.has(start)) return;
    seen.add(start);
    const part = [start];
    for (const node of part) {
      for (const next of neighbours[node]!) {
        if (seen.has(next)) continue;
        seen.add(next);
        part.push(next);
      }
    }
    if (part.length > largest.length) largest = part;
  });
  return largest;
};

/** A priority queue with the lowest cost first. */
class Heap {
  private readonly nodes: number[] = [];
  private readonly costs: number[] = [];

  push(node: number, cost: number): void {
    const { nodes, costs } = this;
    let place = nodes.length;
    while (place > 0) {
      const parent = (place - 1) >> 1;
      if (costs[parent]! <= cost) break;
      nodes[place] = nodes[parent]!;
      costs[place] = costs[parent]!;
      place = parent;
    }
    nodes[place] = node;
    costs[place] = cost;
  }

  pop(): number | undefined {
    const { nodes, costs } = this;
    const first = nodes[0];
    const node = nodes.pop();
    const cost = costs.pop();
    if (node === undefined || cost === undefined || !nodes.length) return first;
    let place = 0;
    for (;;) {
      let child = 2 * place + 1;
      if (child >= nodes.length) break;
      if (child + 1 < nodes.length && costs[child + 1]! < costs[child]!) child++;
      if (costs[child]! >= cost) break;
      nodes[place] = nodes[child]!;
      costs[place] = costs[child]!;
      place = child;
    }
    nodes[place] = node;
    costs[place] = cost;
    return first;
  }
}
