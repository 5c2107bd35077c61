import { between, distance, headingOf, type Point } from '../geometry';

/** The path of a line, measured in metres. */
export interface Course {
  path: Point[];
  /** The distance of each point from the start. */
  reached: number[];
  /** The distance of each stop from the start. */
  metres: number[];
}

/** `stops` are the indexes of the stops in the path. */
export const createCourse = (path: Point[], stops: number[]): Course => {
  const reached = [0];
  for (let i = 1; i < path.length; i++) reached.push(reached[i - 1]! + distance(path[i - 1]!, path[i]!));
  return { path, reached, metres: stops.map(index => reached[index]!) };
};

export const placeOn = ({ path, reached }: Course, metres: number): { point: Point; heading: number } => {
  let low = 0;
  let high = path.length - 1;
  while (high - low > 1) {
    const middle = (low + high) >> 1;
    if (reached[middle]! <= metres) low = middle;
    else high = middle;
  }
  const [a, b] = [path[low]!, path[high]!];
  const length = reached[high]! - reached[low]!;
  const part = length ? Math.min(1, Math.max(0, (metres - reached[low]!) / length)) : 0;
  return { point: between(a, b, part), heading: headingOf(a, b) };
};

/** Replaces the part between two stops. Stops on that part are distributed along the new one. */
export const reroute = (
  course: Course,
  from: number,
  to: number,
  way: Point[],
): { course: Course; closed: Point[] } => {
  const { path, reached, metres } = course;
  const start = reached.indexOf(metres[from]!);
  const end = reached.indexOf(metres[to]!);
  const isAlong = distance(way[0]!, path[start]!) <= distance(way.at(-1)!, path[start]!);
  const round = isAlong ? way : way.toReversed();
  const driven = createCourse([...path.slice(0, start + 1), ...round, ...path.slice(end)], []);
  const longer = driven.reached.at(-1)! - reached.at(-1)!;
  const span = metres[to]! - metres[from]!;
  driven.metres = metres.map((here, i) => {
    if (i <= from) return here;
    return i >= to ? here + longer : here + (longer * (here - metres[from]!)) / span;
  });
  return { course: driven, closed: path.slice(start, end + 1) };
};
