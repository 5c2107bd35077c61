import type { Call, Detour, Line, RealtimeStatus, Stop, StopOnDay } from './types';
import type { World } from './world';
import { addDays, serviceDayOf } from './time';

/** Where each state of the app can be seen. Depends on the clock. */
export const examplesIn = (world: World) => {
  const now = world.clock.now();
  const stops = world.stops.map(stop => world.stopOn(stop));
  const stop = (fits: (on: StopOnDay) => boolean): Stop | undefined => stops.find(fits)?.stop;
  const line = (fits: (line: Line) => boolean): Line | undefined => world.lines.find(fits);
  const detour = (fits: (detour: Detour) => boolean): Detour | undefined => world.detours().find(fits);
  const isInUse = ({ isRemoved, redirectId }: StopOnDay) => !isRemoved && !redirectId;

  const ridesToday = world.lines.flatMap(one => world.ridesOf(one));
  const ride = (fits: (calls: Call[]) => boolean) =>
    ridesToday.map(one => world.callsOf(one)).find(fits)?.[0]?.ride;
  const isUnderWay = (calls: Call[]) =>
    calls.some(({ isHighlighted }) => isHighlighted) && calls[0]!.ride.start < now;
  const isAhead = (calls: Call[]) => calls[0]!.planned.departure > now;
  const positions = world.vehiclesOnTheRoad();

  /** The visible part of all departure boards. */
  const boards = world.stops
    .flatMap(one => world.timetableOf(one, now))
    .filter(({ planned }) => planned.departure < now + 130 * 60_000);
  const departure = (fits: (call: Call) => boolean) => boards.find(fits);
  const withStatus = (status: RealtimeStatus) => departure(({ statuses }) => statuses.includes(status));
  const asFullAs = (level: number) =>
    departure(({ occupancy }) => !!occupancy && Math.min(4, 1 + Math.floor(occupancy.score * 4)) === level);

  return {
    stops: {
      plain: stop(
        on => on.stop.state === 'plain' && on.isServed && on.lines.length > 2 && on.lines.length < 5,
      ),
      twelveLines: stop(({ lines }) => lines.length >= 12),
      threeWithinTwentyMetres: stop(
        on =>
          world.nearestStops(on.stop.coordinate, 20).filter(({ stop }) => stop.state === 'plain').length > 2,
      ),
      removed: stop(on => on.stop.state === 'removed'),
      removedWithoutNeighbours: stop(on => on.stop.state === 'removed-alone'),
      redirected: stop(on => on.stop.state === 'redirected'),
      redirectedFromTomorrow: stop(on => on.stop.state === 'redirected-tomorrow'),
      startsTomorrow: stop(on => on.stop.state === 'starts-later'),
      ended: stop(on => on.stop.state === 'ended'),
      notServed: stop(on => isInUse(on) && !on.isServed),
      new: stop(on => on.stop.state === 'new'),
      newWithFlex: stop(on => on.isNew && on.isFlexOnly),
      changed: stop(on => on.isChanged),
      detourInWords: stop(on =>
        world
          .detours()
          .some(
            ({ stopIds, lineIds }) =>
              stopIds.includes(on.stop.id) && world.line(lineIds[0]!)?.entityNumber === 5,
          ),
      ),
      flexOnly: stop(on => on.isFlexOnly),
      kelboOnly: stop(on => on.isKelboOnly),
      noMoreServiceToday: stop(
        on =>
          isInUse(on) &&
          on.lines.some(({ isFlex }) => !isFlex) &&
          world.timetableOf(on.stop, now).every(({ statuses }) => statuses.includes('DEPARTED')),
      ),
    },
    departures: {
      departed: withStatus('DEPARTED'),
      atStop: withStatus('ATSTOP'),
      arriving: withStatus('ARRIVING_AT_STOP'),
      now: withStatus('NOW'),
      early: withStatus('EARLY'),
      late: withStatus('LATE'),
      onTime: withStatus('ON_TIME'),
      cancelled: withStatus('CANCELLED'),
      notServed: withStatus('NOT_SERVED'),
      untracked: withStatus('NO_LIVE_TRACKING'),
      notTrackedYet: withStatus('NOREALTIME'),
      final: departure(({ isLastStop }) => isLastStop),
      twoHoursAway: departure(({ planned }) => planned.departure > now + 120 * 60_000),
      almostEmpty: asFullAs(1),
      someSeats: asFullAs(2),
      onlyStanding: asFullAs(3),
      full: asFullAs(4),
      crowdingUnknown: departure(({ occupancy, realtime }) => !occupancy && realtime !== undefined),
    },
    lines: {
      tram: line(({ travelType }) => travelType === 'tram'),
      bus: line(({ travelType }) => travelType === 'bus'),
      metro: line(({ travelType }) => travelType === 'metro'),
      train: line(({ travelType }) => travelType === 'train'),
      oneWay: line(({ otherDirectionId }) => !otherDirectionId),
      whiteWithBorder: line(({ colors }) => colors.backgroundColor !== colors.backgroundBorderColor),
      looping: line(({ isLoop }) => isLoop),
      flex: line(({ isFlex }) => isFlex),
      kelbo: line(({ lineType }) => lineType === 'KELBOLIJN'),
      new: line(({ state }) => state === 'new'),
      changed: line(({ state }) => state === 'changed'),
      removedAndReplaced: line(({ state }) => state === 'removed'),
      removedWithoutReplacement: line(({ state }) => state === 'removed-alone'),
      startsLater: line(({ state }) => state === 'starts-later'),
      ended: line(({ state }) => state === 'ended'),
      detoured: line(({ id }) =>
        world.detours().some(({ lineIds, from }) => from <= now && lineIds.includes(id)),
      ),
      withRidesCancelledSoon: line(one =>
        world
          .ridesOf(one)
          .some(({ isCancelled, start, end }) => isCancelled && end > now && start < now + 90 * 60_000),
      ),
    },
    detours: {
      active: detour(({ from, to }) => from <= now && now < to),
      future: detour(({ from }) => from > now),
      onCertainDays: detour(({ from, to }) => to - from < 4 * 86_400_000 && from <= now),
    },
    rides: {
      live: positions.find(({ ride: { start }, timestamp }) => start < now && timestamp === now)?.ride,
      silent: positions.find(({ timestamp }) => now - timestamp > 90_000)?.ride,
      notStarted: ride(
        calls => isAhead(calls) && calls[0]!.ride.isTracked && calls[0]!.realtime !== undefined,
      ),
      onAnotherTrip: ride(
        ([first]) =>
          first!.planned.departure > now + 20 * 60_000 &&
          positions.some(({ vehicleNumber }) => vehicleNumber === first!.ride.vehicleNumber),
      ),
      untracked: ride(calls => isUnderWay(calls) && !calls[0]!.ride.isTracked),
      cancelled: ride(calls => isAhead(calls) && calls[0]!.ride.isCancelled),
      ended: ride(calls => calls.at(-1)!.statuses.includes('DEPARTED')),
      tomorrow: world.ridesOf(world.lines[0]!, addDays(serviceDayOf(now), 1))[0],
    },
  };
};
