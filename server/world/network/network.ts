import { toCoordinate, type Point } from '../geometry';
import type { Land } from '../land/land';
import { createRandom } from '../random';
import type { Line, LineColors, LocalName, Stop } from '../types';
import { LINE_PLANS, type Anchor, type LinePlan } from './lineTable';
import { createCourse, type Course } from './course';
import { createRouter, type Router } from './routes';
import { addSpecialStops, type Successors } from './specialStops';
import { createStopBook, type StopBook } from './stopBook';

export interface PlannedLine {
  line: Line;
  plan: LinePlan;
  course: Course;
}

export interface Network {
  stops: Stop[];
  lines: PlannedLine[];
  places: Map<string, Point>;
  successors: Successors;
}

const NOWHERE: LocalName = { nl: '', fr: '' };

/** Creates the lines along streets and railways, with their stops. */
export const createNetwork = (land: Land, seed: number): Network => {
  const random = createRandom(seed + 7);
  const roads = createRouter(land.plane);
  const rails = createRouter(land.plane, true);
  const book = createStopBook(land, random, roads.nearest([0, 0]));
  const lines = LINE_PLANS.flatMap(plan =>
    layOut(plan, land, plan.travelType === 'train' ? rails : roads, book),
  );
  const successors = addSpecialStops(
    book,
    lines.map(({ line }) => line),
  );
  return { stops: book.stops, lines, places: book.places, successors };
};

const layOut = (plan: LinePlan, land: Land, router: Router, book: StopBook): PlannedLine[] => {
  const anchors = plan.through.map(anchor => router.nearest(placeOf(anchor, land)));
  const nodes = anchors.slice(1).flatMap((to, i) => router.route(anchors[i]!, to).slice(i === 0 ? 0 : 1));
  const called = book.callsAlong(nodes, plan, anchors);
  nodes.splice(called.at(-1)! + 1);
  nodes.splice(0, called[0]);
  const calls = called.map(index => index - called[0]!);
  const directions = plan.isOneWay ? [1] : [1, 2];
  return directions.map(directionCode => {
    const isBack = directionCode === 2;
    const way = isBack ? nodes.toReversed() : nodes;
    const stopped = (isBack ? calls.map(index => nodes.length - 1 - index).toReversed() : calls).map(
      index => ({
        index,
        stop: book.platform(way[index]!, plan, isBack),
      }),
    );
    const path = way.map(node => land.plane.points[node]!);
    const course = createCourse(
      path,
      stopped.map(({ index }) => index),
    );
    const stops = stopped.map(({ stop }) => stop);
    return { plan, course, line: describe(plan, directionCode, stops, path) };
  });
};

const placeOf = (anchor: Anchor, land: Land): Point => {
  if (typeof anchor === 'string') return land.villages.find(({ name }) => name.fr === anchor)!.middle;
  const turn = (anchor[0] / 180) * Math.PI;
  return [Math.cos(turn) * anchor[1], Math.sin(turn) * anchor[1]];
};

const describe = (plan: LinePlan, directionCode: number, stops: Stop[], path: Point[]): Line => {
  const base = plan.entity * 1000 + plan.number;
  const half = stops[Math.floor(stops.length / 2)];
  const last = stops.at(-1);
  return {
    id: `${base}${directionCode}`,
    groupId: String(base),
    entityNumber: plan.entity,
    number: plan.number,
    directionCode,
    numberPublic: plan.shown,
    destination: plan.isLoop ? (half?.name ?? NOWHERE) : (last?.name ?? NOWHERE),
    description: joinNames(stops[0]?.name, half?.name, last?.name),
    colors: coloursOf(plan),
    travelType: plan.travelType,
    lineType: plan.lineType,
    operator: plan.operator ?? 'RAVELO',
    isFlex: plan.isFlex ?? false,
    state: plan.state ?? 'plain',
    otherDirectionId: plan.isOneWay ? undefined : `${base}${3 - directionCode}`,
    replacementIds: (plan.replacedBy ?? []).map(number => `${plan.entity * 1000 + number}${directionCode}`),
    stopIds: stops.map(({ id }) => id),
    path: path.map(toCoordinate),
    isLoop: plan.isLoop ?? false,
  };
};

const joinNames = (...names: (LocalName | undefined)[]): LocalName => {
  const known = names.filter(name => name !== undefined);
  return { nl: known.map(({ nl }) => nl).join(' - '), fr: known.map(({ fr }) => fr).join(' - ') };
};

const coloursOf = ({ colour, isOutlined, isLight }: LinePlan): LineColors => {
  const ink = isLight ? '#1B1B1B' : '#FFFFFF';
  if (!isOutlined)
    return {
      backgroundColor: colour,
      backgroundBorderColor: colour,
      foregroundColor: ink,
      foregroundBorderColor: colour,
    };
  const border = colour === '#FFFFFF' ? '#00698F' : colour;
  return {
    backgroundColor: '#FFFFFF',
    backgroundBorderColor: border,
    foregroundColor: border,
    foregroundBorderColor: border,
  };
};
