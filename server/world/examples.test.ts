import { createClock, createWorld } from '.';
import { examplesIn } from './examples';
import { journeyExamplesIn } from './planner/examples';

const clock = createClock();
clock.stop();
clock.set(Date.parse('2027-01-04T08:03:20Z'));
const world = createWorld({ clock });

test('every state of stops, departures, lines, rides and journeys can be seen', () => {
  const all = Object.values({ ...examplesIn(world), journeys: journeyExamplesIn(world) }).flatMap(
    Object.entries,
  );
  expect(all.filter(([, example]) => !example)).toEqual([]);
});

test('one word finds more than sixty places', () => {
  expect(world.search(world.towns[0]!.name.nl).length).toBeGreaterThan(60);
});
