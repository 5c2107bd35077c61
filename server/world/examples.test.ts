import { createClock, createWorld, type Call } from '.';
import { examplesIn } from './examples';

const clock = createClock();
clock.stop();
clock.set(Date.parse('2027-01-04T08:03:20Z'));
const world = createWorld(1, clock);

test('every state of stops, lines and rides can be seen', () => {
  const { stops, lines, rides } = examplesIn(world);
  const all = Object.values({ stops, lines, rides }).flatMap(Object.entries);
  expect(all.filter(([, example]) => !example)).toEqual([]);
});

test('every state of a departure can be seen', () => {
  const calls = world.stops.flatMap(stop => world.timetableOf(stop, clock.now()));
  const seen = new Set(calls.flatMap(({ statuses }) => statuses));
  expect([...seen].sort()).toEqual([
    'ARRIVING_AT_STOP',
    'ATSTOP',
    'CANCELLED',
    'DEPARTED',
    'EARLY',
    'LATE',
    'NOREALTIME',
    'NOT_SERVED',
    'NOW',
    'NO_LIVE_TRACKING',
    'ON_TIME',
    'REALTIME',
  ]);
  const levelOf = ({ occupancy }: Call) => occupancy && Math.min(3, Math.floor(occupancy.score * 4));
  expect(new Set(calls.map(levelOf))).toEqual(new Set([0, 1, 2, 3, undefined]));
  expect(calls.some(({ isLastStop }) => isLastStop)).toBe(true);
});

test('one word finds more than sixty places', () => {
  expect(world.search(world.towns[0]!.name.nl).length).toBeGreaterThan(60);
});
