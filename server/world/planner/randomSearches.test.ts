import { createClock, createWorld, type Itinerary, type Stop } from '..';
import { toPoint } from '../geometry';
import { createNetwork } from '../network/network';
import { createRandom, pick } from '../random';
import { calendarDayOf, MINUTE } from '../time';
import { createGround } from './ground';
import { createOwnWays, minutesOf } from './onOwn';

const SEARCHES = 50;
const PAGES = 3;
const options = { maxWalk: 2000, pace: 75 };

const clock = createClock();
clock.stop();
clock.set(Date.parse('2027-01-04T02:00:00Z'));
const world = createWorld({ clock });
const ground = createGround(world.land, world.districts, createNetwork(world.land, world.seed));
const ways = createOwnWays(ground.footways, ground.hire, ground.spots, options);
const changes = ground.neighbours.map((near, stop) => [
  { to: stop, minutes: 1 },
  ...near.map(({ to, metres }) => ({ to, minutes: Math.max(1, Math.ceil(metres / options.pace)) })),
]);

/** All connections between consecutive stops on this day, by departure. */
const stretches = world.lines
  .filter(({ isFlex }) => !isFlex)
  .flatMap(line => world.ridesOf(line, calendarDayOf(clock.now())))
  .filter(({ isCancelled }) => !isCancelled)
  .flatMap(ride => {
    const calls = world.callsOf(ride).map(({ planned, statuses }, i) => ({
      stop: ground.numberOf(ride.line.stopIds[i]!),
      minute: planned.departure / MINUTE,
      isServed: !statuses.includes('NOT_SERVED'),
    }));
    return calls.slice(1).map((to, i) => ({ ride, from: calls[i]!, to }));
  })
  .sort((a, b) => a.from.minute - b.from.minute);

/** Calculates the earliest arrival by a single pass over the timetable. */
const firstArrival = (door: Stop, goal: Stop, minute: number): number => {
  const [start, end] = [door, goal].map(({ coordinate }) => ground.footways.spot(toPoint(coordinate))!);
  const ready = ways.onFoot(start!, options.maxWalk).minutes.map(walk => minute + walk);
  const { minutes: after } = ways.onFoot(end!, options.maxWalk);
  const walk = ways.straight(start!, end!, 'walk');
  const boarded = new Set<unknown>();
  let first = walk ? minute + minutesOf(walk) : Infinity;
  for (const { ride, from, to } of stretches) {
    if (from.minute >= first) break;
    if (from.isServed && ready[from.stop]! <= from.minute) boarded.add(ride);
    if (!boarded.has(ride) || !to.isServed) continue;
    first = Math.min(first, to.minute + after[to.stop]!);
    for (const change of changes[to.stop]!)
      ready[change.to] = Math.min(ready[change.to]!, to.minute + change.minutes);
  }
  return first;
};

test('random searches find the first to arrive, and always go on', () => {
  const random = createRandom(7);
  const stops = world.stops.filter(({ state, town }) => state === 'plain' && town.isCity);
  const faults: string[] = [];
  for (let i = 0; i < SEARCHES; i++) {
    const [from, to] = [pick(stops, random), pick(stops, random)];
    if (from === to) continue;
    const begin = Date.parse('2027-01-04T06:00:00Z') + Math.floor(random() * 600) * MINUTE;
    const ask = (moment: number, count: number) =>
      world.itineraries({
        ...options,
        from: from.coordinate,
        to: to.coordinate,
        moment,
        count,
        isArrival: false,
        travelTypes: ['bus', 'kelbo', 'tram', 'metro', 'train'],
        ownBicycle: false,
        hired: false,
        maxTransfers: 5,
      });
    const note = (fault: string, moment: number) =>
      faults.push(`${from.name.nl} to ${to.name.nl} at ${new Date(moment).toISOString()}: ${fault}`);
    const check = (list: Itinerary[], moment: number) => {
      for (const { start, legs } of list) {
        const isBroken = legs.some((leg, n) => n > 0 && leg.start < legs[n - 1]!.end);
        if (start < moment || isBroken) note('cannot be travelled', moment);
      }
    };

    const list = ask(begin, 5);
    check(list, begin);
    const possible = list.filter(({ isPossible }) => isPossible);
    const soonest = Math.min(...possible.map(({ end }) => end / MINUTE));
    if (soonest !== firstArrival(from, to, begin / MINUTE)) note('not the first to arrive', begin);
    for (let page = 0; page < PAGES; page++) {
      const next = list.at(-1)!.start + MINUTE;
      const found = ask(next, 2);
      check(found, next);
      const further = found.filter(
        one => !list.some(({ start, end }) => one.start === start && one.end === end),
      );
      if (!further.length) note('a dead end', next);
      list.push(...further);
    }
  }
  expect(faults).toEqual([]);
});
