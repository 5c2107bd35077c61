import { distance, type Point } from '../geometry';
import type { Plane, WayKind } from '../land/plane';

const ROAD_COST: Partial<Record<WayKind, number>> = { boulevard: 1, main: 1, street: 1.5, quay: 1.8 };
const RAIL_COST: Partial<Record<WayKind, number>> = { rail: 1 };

/** In metres: lines start and end at a crossing if there is one within this distance. */
const DETOUR_TO_CROSSING = 250;

/** Finds the path of vehicles along streets or railways. */
export interface Router {
  nearest(point: Point): number;
  /** The nodes from one to another, avoiding those in `closed`. */
  route(from: number, to: number, closed?: ReadonlySet<number>): number[];
}

export const createRouter = ({ points, links }: Plane, onRails = false): Router => {
  const costs = onRails ? RAIL_COST : ROAD_COST;
  const roads = links.map(list => list.filter(({ way }) => costs[way.kind]));
  return {
    nearest(point) {
      let best = -1;
      let gap = Infinity;
      for (let i = 0; i < points.length; i++) {
        if (!roads[i]!.length) continue;
        const length = distance(points[i]!, point) + (roads[i]!.length > 2 ? 0 : DETOUR_TO_CROSSING);
        if (length < gap) [gap, best] = [length, i];
      }
      return best;
    },
    route(from, to, closed) {
      const costTo = new Map([[from, 0]]);
      const before = new Map<number, number>();
      const open = new Set([from]);
      while (open.size) {
        let node = -1;
        let least = Infinity;
        for (const candidate of open) {
          const guess = costTo.get(candidate)! + distance(points[candidate]!, points[to]!);
          if (guess < least) [least, node] = [guess, candidate];
        }
        if (node === to) break;
        open.delete(node);
        for (const { to: next, way } of roads[node]!) {
          if (closed?.has(next)) continue;
          const cost = costTo.get(node)! + distance(points[node]!, points[next]!) * costs[way.kind]!;
          if (cost >= (costTo.get(next) ?? Infinity)) continue;
          costTo.set(next, cost);
          before.set(next, node);
          open.add(next);
        }
      }
      const nodes = [to];
      while (nodes[0] !== from) {
        const previous = before.get(nodes[0]!);
        if (previous === undefined) throw new Error(`No way leads from node ${from} to node ${to}`);
        nodes.unshift(previous);
      }
      return nodes;
    },
  };
};
