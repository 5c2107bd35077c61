import { createClock, createWorld, type Coordinate, type Itinerary, type Leg } from '..';
import { distance, toPoint } from '../geometry';
import { minutesBetween } from '../time';
import type { Question } from '.';
import { walkedIn } from './ranking';

const clock = createClock();
clock.stop();
clock.set(Date.parse('2027-01-04T07:03:20Z'));
const world = createWorld({ clock });

const north: Coordinate = { lt: 50.87, ln: 4.31 };
const south: Coordinate = { lt: 50.835, ln: 4.4 };
const usual: Question = {
  from: north,
  to: south,
  moment: clock.now(),
  isArrival: false,
  count: 5,
  travelTypes: ['bus', 'kelbo', 'tram', 'metro', 'train'],
  ownBicycle: false,
  hired: false,
  maxTransfers: 5,
  maxWalk: 2000,
  pace: 75,
};
const ask = (wish: Partial<Question> = {}) => world.itineraries({ ...usual, ...wish });
const MINUTE = 60_000;
const gap = (a: Coordinate, b: Coordinate) => distance(toPoint(a), toPoint(b));
const kindsIn = (list: Itinerary[]) => new Set(list.flatMap(({ legs }) => legs.map(({ kind }) => kind)));

/** In metres, since stops can move overnight. */
const NEAR = 65;

/** Checks that the route is possible. */
const expectSound = ({ legs, start, end }: Itinerary, { from, to }: Question) => {
  expect(legs[0]!.start).toBe(start);
  expect(legs.at(-1)!.end).toBe(end);
  expect(gap(legs[0]!.path[0]!, from)).toBeLessThan(NEAR);
  expect(gap(legs.at(-1)!.path.at(-1)!, to)).toBeLessThan(NEAR);
  legs.forEach((leg: Leg, i) => {
    const before = legs[i - 1];
    expect(leg.end).toBeGreaterThan(leg.start);
    if (before) {
      expect(leg.start).toBeGreaterThanOrEqual(before.end);
      expect(gap(leg.path[0]!, before.path.at(-1)!)).toBeLessThan(25);
    }
    if (leg.kind !== 'ride') return;
    const calls = world.callsOf(leg.ride);
    expect(leg.ride.isCancelled).toBe(false);
    expect(calls[leg.from]!.planned.departure).toBe(leg.start);
    expect(calls[leg.to]!.planned.arrival).toBe(leg.end);
    expect(leg.path.at(-1)).toEqual(calls[leg.to]!.stop.coordinate);
  });
};

test.each<[string, Partial<Question>]>([
  ['now', {}],
  ['to be there in time', { isArrival: true }],
  ['past midnight', { moment: Date.parse('2027-01-04T22:50:00Z') }],
  ['the night when the clocks change', { moment: Date.parse('2027-03-28T00:30:00Z') }],
  ['into the country', { to: world.towns[1]!.coordinate }],
  [
    'tomorrow at a stop that moves overnight',
    {
      to: world.stops.find(({ state }) => state === 'redirected-tomorrow')!.coordinate,
      moment: clock.now() + 26 * 3_600_000,
    },
  ],
  ['with a bicycle', { ownBicycle: true }],
  ['with shared vehicles', { hired: true }],
])('every itinerary can be made: %s', (_, wish) => {
  const list = ask(wish);
  const question = { ...usual, ...wish };
  expect(list).toHaveLength(5);
  for (const itinerary of list) {
    expectSound(itinerary, question);
    if (question.isArrival) expect(itinerary.end).toBeLessThanOrEqual(question.moment);
    else expect(itinerary.start).toBeGreaterThanOrEqual(question.moment);
  }
});

test('pages forward and back meet the same journeys under the same ids', () => {
  const first = ask();
  const later = ask({ count: 3, moment: first[0]!.start + MINUTE });
  expect(later.map(({ id }) => id)).toEqual(first.slice(1, 4).map(({ id }) => id));
  const earlier = ask({ count: 2, isArrival: true, moment: later[0]!.end - MINUTE });
  expect(earlier.at(-1)).toEqual(first[0]);
  const ids = new Set([...first, ...later, ...earlier].map(({ id }) => id));
  expect(ids.size).toBe(
    new Set([...first, ...later, ...earlier].map(({ start, end }) => `${start} ${end}`)).size,
  );
});

test.each([
  ['rides with less walking', '303484', '303550', 2],
  ['nothing, if no ride saves walking', '303066', '303814', 0],
])('where walking is quickest, the next routes are %s', (_, from, to, count) => {
  const ends = { from: world.stop(from)!.coordinate, to: world.stop(to)!.coordinate };
  const [walk, ...others] = ask(ends);
  expect([kindsIn([walk!]), others]).toEqual([new Set(['walk']), []]);
  for (const wish of [{ moment: walk!.start + MINUTE }, { moment: walk!.end - MINUTE, isArrival: true }]) {
    const further = ask({ ...ends, ...wish, count: 2 });
    expect(further).toHaveLength(count);
    for (const ride of further) expect(walkedIn(ride)).toBeLessThan(walkedIn(walk!));
  }
});

test('there are further routes, though none is worth it for an hour', () => {
  const ends = { from: world.stop('303726')!.coordinate, to: world.stop('303737')!.coordinate };
  expect(ask({ ...ends, count: 2, moment: Date.parse('2027-01-10T20:59:00Z') })).toHaveLength(2);
});

test('options are kept', () => {
  const trams = ask({
    travelTypes: ['tram'],
    from: world.stops[0]!.coordinate,
    to: world.line('30011')!.path.at(-1)!,
  });
  expect(trams.length).toBeGreaterThan(2);
  for (const { legs } of ask({ maxTransfers: 0, maxWalk: 5000 })) {
    expect(legs.filter(({ kind }) => kind === 'ride').length).toBeLessThan(2);
  }
  for (const { legs } of [...trams, ...ask({ maxWalk: 1500 })]) {
    for (const leg of legs) if (leg.kind === 'walk') expect(leg.metres).toBeLessThanOrEqual(1500);
  }
  expect(
    trams.every(({ legs }) => legs.every(leg => leg.kind !== 'ride' || leg.ride.line.travelType === 'tram')),
  ).toBe(true);
  expect(kindsIn(ask({ travelTypes: [], ownBicycle: true }))).toEqual(new Set(['cycle']));
  expect(
    kindsIn(ask({ hired: true, from: world.stops[0]!.coordinate, to: { lt: 50.84, ln: 4.37 } })),
  ).toContain('hired-scooter');
  expect(ask({ to: { lt: 40.7, ln: -74 } })).toEqual([]);
});

test('a change that is known to fail is left to the next vehicle', () => {
  /** The transfers with the remaining minutes, according to current departures. */
  const changesIn = (list: Itinerary[]) =>
    list.flatMap(({ legs }) =>
      legs.flatMap((leg, i) => {
        const next = legs.slice(i + 1).find(({ kind }) => kind === 'ride');
        if (leg.kind !== 'ride' || next?.kind !== 'ride') return [];
        const arrival = world.callsOf(leg.ride)[leg.to]!;
        const departure = world.callsOf(next.ride)[next.from]!;
        const told = ({ planned, realtime }: typeof arrival, side: 'arrival' | 'departure') =>
          Math.round(((realtime ?? planned)[side] - planned[side]) / MINUTE) + planned[side] / MINUTE;
        const walk = legs
          .slice(i + 1, legs.indexOf(next))
          .reduce((sum, { start, end }) => sum + end - start, 0);
        const left = told(departure, 'departure') - told(arrival, 'arrival') - walk / MINUTE;
        return { rides: [leg.ride.id, next.ride.id], left };
      }),
    );
  const [first] = changesIn(ask());
  world.interventions.delayRide(first!.rides[0]!, (first!.left + 4) * 60);
  const changes = changesIn(ask());
  world.interventions.reset();
  expect(changes.length).toBeGreaterThan(1);
  expect(changes.filter(({ left }) => left < 0)).toEqual([]);
});

test('whoever starts at the shown time catches a vehicle that is early; once it has left, it is no longer offered', () => {
  const byTimetable = ask()[1]!;
  const { ride, from } = byTimetable.legs.find(leg => leg.kind === 'ride')!;
  world.interventions.delayRide(ride.id, -180);
  const { planned, realtime } = world.callsOf(ride)[from]!;
  const early = -minutesBetween(planned.departure, realtime!.departure);
  const offered = (moment: number) => ask({ moment }).find(({ id }) => id === byTimetable.id);
  const [inTime, tooLate] = [offered(clock.now()), offered(byTimetable.start)];
  world.interventions.reset();
  expect(early).toBeGreaterThan(0);
  expect(inTime?.start).toBe(byTimetable.start - early * MINUTE);
  expect(tooLate).toBeUndefined();
});

test('a cancelled ride is no way to go, a stop left out is shown as such', () => {
  const [{ legs }] = ask() as [Itinerary];
  const ride = legs.find(leg => leg.kind === 'ride')!.ride;
  world.interventions.cancelRide(ride.id);
  expect(
    JSON.stringify(ask().map(one => one.legs.map(leg => leg.kind === 'ride' && leg.ride.id))),
  ).not.toContain(ride.id);
  world.interventions.reset();

  const closed = world.stop(world.detours().find(({ from }) => from <= clock.now())!.stopIds[0]!)!;
  const list = ask({ to: closed.coordinate });
  expect(list.filter(({ isPossible }) => !isPossible)).toHaveLength(1);
  expect(list[0]!.isPossible).toBe(true);
});
