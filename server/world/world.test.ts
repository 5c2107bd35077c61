import { createClock, createWorld } from '.';
import { distance, toPoint, type Point } from './geometry';
import type { Call, Coordinate, Ride } from './types';

const clock = createClock();
const world = createWorld({ clock });
const at = (text: string) => Date.parse(text);
const wallTime = (moment: number) =>
  new Date(moment).toLocaleTimeString('en-GB', {
    timeZone: 'Europe/Brussels',
    hour: '2-digit',
    minute: '2-digit',
  });
const isServed = ({ statuses }: Call) => !statuses.includes('CANCELLED') && !statuses.includes('NOT_SERVED');

beforeEach(() => {
  world.interventions.reset();
  clock.stop();
  clock.set(at('2027-01-04T08:03:20Z'));
});

test('the same seed and moment give the same world', () => {
  const twin = createWorld({ clock });
  expect(twin.stops).toEqual(world.stops);
  expect(twin.vehiclesOnTheRoad()).toEqual(world.vehiclesOnTheRoad());
  expect(createWorld({ clock, seed: 2 }).vehiclesOnTheRoad()).not.toEqual(world.vehiclesOnTheRoad());
});

test('a diverted line calls at the stops that replace the one that it skips', () => {
  for (const { lineIds, replacementStopIds } of world.detours()) {
    expect(replacementStopIds).toHaveLength(1);
    for (const id of lineIds)
      expect(world.line(id)!.stopIds).toEqual(expect.arrayContaining(replacementStopIds));
  }
});

test.each([
  ['Zuiderlaan 4a bus 2', '4A'],
  ['zuiderlaan 4 a, 1900 Lindevelde', '4A'],
  ['Zuiderlaan 4-6', '4-6'],
  ['4 Zuiderlaan', '4'],
  ['Zuiderlaan 4 Lin', '4'],
])('"%s" is a house', (typed, number) => {
  expect(world.places(typed)[0]!.name.nl).toBe(`Zuiderlaan ${number}`);
});

test.each(['2027-01-04T07:15:00Z', '2027-01-04T16:41:07Z', '2027-07-10T22:10:30Z', '2027-03-28T10:00:00Z'])(
  'stop, line, ride and vehicle tell the same story at %s',
  moment => {
    clock.set(at(moment));
    const positions = world.vehiclesOnTheRoad().filter(({ timestamp }) => timestamp === clock.now());
    expect(positions.length).toBeGreaterThan(10);
    for (const { vehicleNumber, ride, nextStopId, lastStopId, currentStopId } of positions) {
      const calls = world.callsOf(ride);
      const served = calls.filter(isServed);
      const isUnderWay = served.some(({ statuses }) => statuses.includes('DEPARTED'));
      const highlighted = calls.filter(call => call.isHighlighted);
      if (isUnderWay) expect(highlighted).toHaveLength(1);
      if (highlighted[0]) expect(nextStopId).toBe(highlighted[0].stop.id);
      expect(lastStopId).toBe(served.findLast(({ statuses }) => statuses.includes('DEPARTED'))?.stop.id);
      expect(currentStopId).toBe(served.find(({ statuses }) => statuses.includes('ATSTOP'))?.stop.id);
      expect(world.rideOfVehicle(vehicleNumber)).toBe(ride);
      expect(world.ridesOf(ride.line, ride.day)).toContain(ride);
      const call = calls[Math.floor(calls.length / 2)]!;
      const { planned, realtime } = call;
      const leaving = (realtime ?? planned).departure;
      expect(world.passagesOf(call.stop, leaving, leaving + 1)).toContainEqual(call);
    }
  },
);

test('vehicles drive on along their course and never back', () => {
  const reached = new Map<string, { ride: Ride; metres: number }>();
  for (let second = 0; second < 2400; second += 15) {
    clock.set(at('2027-01-04T07:10:00Z') + second * 1000);
    for (const { vehicleNumber, ride, coordinate } of world.vehiclesOnTheRoad().slice(0, 15)) {
      const before = reached.get(vehicleNumber);
      const isSameRide = before?.ride === ride;
      const metres = metresAlong(
        world.courseOf(ride).driven,
        coordinate,
        isSameRide ? before.metres : undefined,
      );
      expect(metres).toBeDefined();
      reached.set(vehicleNumber, { ride, metres: metres! });
    }
  }
});

test('expected times move by seconds, not by minutes', () => {
  const stop = world.stops[0]!;
  const expected = () =>
    new Map(world.nextPassagesOf(stop, 40).map(({ ride, realtime }) => [ride.id, realtime?.departure]));
  let before = expected();
  for (let second = 0; second < 300; second++) {
    clock.set(clock.now() + 1000);
    const after = expected();
    for (const [id, departure] of after) {
      const earlier = before.get(id);
      if (departure && earlier) expect(Math.abs(departure - earlier)).toBeLessThanOrEqual(3000);
    }
    before = after;
  }
});

test.each(['2027-03-28', '2027-10-31'])('the clocks change on %s and the timetable does not', day => {
  const line = world.line('30011')!;
  const times = (on: string) => world.ridesOf(line, on).map(({ start }) => wallTime(start));
  expect(times(day)).toEqual(times('2027-02-07'));
  expect(times(day)[0]).toBe('04:00');
  const last = world.ridesOf(line, day).at(-1)!;
  expect(wallTime(last.end) <= '01:00').toBe(true);
});

test('after midnight the evening’s last rides come before the first of the morning', () => {
  clock.set(at('2027-01-04T23:30:00Z'));
  const days = world.nextPassagesOf(world.stops[0]!, 60).map(({ ride }) => ride.day);
  expect(days[0]).toBe('2027-01-04');
  expect(days.at(-1)).toBe('2027-01-05');
  expect(days).toEqual(days.toSorted());
});

test('a looping ride calls twice at its stop', () => {
  const ride = world.ridesOf(world.lines.find(({ isLoop }) => isLoop)!)[3]!;
  const [first, ...rest] = world.callsOf(ride);
  expect(rest.at(-1)).toMatchObject({ stop: first!.stop, visitNr: 2, isLastStop: true });
  expect(world.nextPassagesOf(first!.stop, 40).filter(({ isLastStop }) => isLastStop)).toEqual([]);
});

test('a stop’s list holds the last three departures, and ten before a later moment', () => {
  const departed = (calls: Call[]) => calls.filter(({ statuses }) => statuses.includes('DEPARTED'));
  const list = world.timetableOf(world.stops[0]!, clock.now());
  expect(departed(list)).toEqual(list.slice(0, 3));
  const noon = at('2027-01-04T11:00:00Z');
  const later = world.timetableOf(world.stops[0]!, noon);
  expect(later.findIndex(({ planned }) => planned.departure >= noon)).toBe(10);
});

test('a stop that moves tomorrow hands its rides to the new one', () => {
  const old = world.stops.find(({ state }) => state === 'redirected-tomorrow')!;
  const successor = world.stop(world.stopOn(old, '2027-01-05').redirectId!)!;
  expect(world.stopOn(old).redirectId).toBeUndefined();
  expect(world.nextPassagesOf(successor, 1)[0]!.ride.day).toBe('2027-01-05');
  expect(world.passagesOf(old, at('2027-01-05T06:00:00Z'), at('2027-01-05T20:00:00Z'))).toEqual([]);
});

test('a vehicle that somebody moves stands at the stop for everybody', () => {
  const { vehicleNumber, ride } = world.vehiclesOnTheRoad().find(({ ride }) => !ride.detour)!;
  const { stop } = world.callsOf(ride)[5]!;
  expect(world.interventions.moveVehicle(vehicleNumber, stop.id)).toBe(true);
  expect(world.positionOf(vehicleNumber)).toMatchObject({ currentStopId: stop.id, nextStopId: stop.id });
  expect(world.callsOf(world.ride(ride.id)!)[5]!.statuses).toContain('ATSTOP');
});

/** How far along the path the place lies, looked for from a little before the last one; undefined when it is not ahead. */
const metresAlong = (path: Coordinate[], place: Coordinate, from?: number): number | undefined => {
  const points = path.map(toPoint);
  const here = toPoint(place);
  let start = 0;
  for (let i = 1; i < points.length; i++) {
    const [a, b] = [points[i - 1]!, points[i]!];
    const length = distance(a, b);
    const along = partAlong(a, b, here);
    const metres = start + along * length;
    const off = distance(here, [a[0] + (b[0] - a[0]) * along, a[1] + (b[1] - a[1]) * along]);
    if (off < 1 && (from === undefined || (metres >= from - 1 && metres < from + 4000))) return metres;
    start += length;
  }
  return undefined;
};

const partAlong = (a: Point, b: Point, point: Point): number => {
  const length = distance(a, b) || 1;
  return Math.min(
    1,
    Math.max(0, ((point[0] - a[0]) * (b[0] - a[0]) + (point[1] - a[1]) * (b[1] - a[1])) / length ** 2),
  );
};
