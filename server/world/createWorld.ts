import { createClock } from './clock';
import { distance, toCoordinate, toPoint } from './geometry';
import { createDistricts } from './land/districts';
import { createLand } from './land/land';
import { planDiversions } from './network/detours';
import { createNetwork } from './network/network';
import { createPlaces } from './places';
import { createPlanner } from './planner';
import { createPlanning } from './planning';
import { createSearch } from './search';
import { createBoard } from './service/board';
import { createCalls } from './service/calls';
import { createIncidents } from './service/incidents';
import { createInterventions } from './service/interventions';
import { createRides, type Journey } from './service/rides';
import { createVehicles } from './service/vehicles';
import { listStreets } from './streets';
import { calendarDayOf, serviceDayOf } from './time';
import type { LineGroup, Ride, Stop } from './types';
import type { World } from './world';

/** Generates the world; the same seed always gives the same one. */
export const createWorld = ({ seed = 1, clock = createClock() } = {}): World => {
  const land = createLand(seed);
  const districts = createDistricts(land);
  const network = createNetwork(land, seed);
  const diversions = planDiversions(network, [...land.plane.ways, ...districts.streets]);
  const planning = createPlanning(network, diversions, clock);
  const incidents = createIncidents();
  const rides = createRides(network, planning, incidents, seed);
  const vehicles = createVehicles(rides, incidents);

  const lines = network.lines.map(({ line }) => line);
  const stopsById = new Map(network.stops.map(stop => [stop.id, stop]));
  const linesById = new Map(lines.map(line => [line.id, line]));
  const groups = new Map<string, LineGroup>();
  for (const line of lines) {
    const group = groups.get(line.groupId) ?? { id: line.groupId, lines: [] };
    groups.set(line.groupId, { ...group, lines: [...group.lines, line] });
  }
  const stopOf = (id: string): Stop => stopsById.get(id)!;
  const calls = createCalls(planning, stopOf);
  const board = createBoard(rides, calls, planning, incidents);
  const journeyOf = (ride: Ride): Journey => rides.find(ride.id)!;
  const now = () => clock.now();
  const planner = createPlanner(land, districts, { network, planning, rides, vehicles, calls, clock });
  const streets = listStreets(land, districts);

  // Calculates today's timetable in advance.
  board.timetable(network.stops[0]!, now(), now());

  return {
    seed,
    clock,
    land,
    districts,
    towns: land.towns,
    streets,
    stops: network.stops,
    lines,
    lineGroups: [...groups.values()],
    interventions: createInterventions({ incidents, rides, vehicles, clock }),
    stop: id => stopsById.get(id),
    line: id => linesById.get(id),
    lineGroup: id => groups.get(id),
    stopOn: (stop, day = calendarDayOf(now())) => planning.stopOn(stop, day),
    lineOn: (line, day = calendarDayOf(now())) => planning.lineOn(line, day),
    ridesOf: (line, day = serviceDayOf(now())) => rides.ofLine(line.id, day).map(({ ride }) => ride),
    ride: id => rides.find(id)?.ride,
    callsOf: (ride, at = now()) => calls.of(journeyOf(ride), at),
    courseOf(ride) {
      const { course, closed } = vehicles.courseOf(journeyOf(ride));
      return {
        driven: course.path.map(toCoordinate),
        closed: closed.length ? [closed.map(toCoordinate)] : [],
      };
    },
    passagesOf: (stop, from, to, at = now()) => board.between(stop, from, to, at),
    nextPassagesOf: (stop, count, at = now()) => board.next(stop, count, at),
    timetableOf: (stop, from) => board.timetable(stop, from, now()),
    rideOfVehicle: (number, at = now()) => vehicles.journeyOf(number, at)?.ride,
    positionOf: (number, at = now()) => vehicles.positionOf(number, at),
    vehiclesOnTheRoad: (at = now()) => vehicles.onTheRoad(at),
    nearestStops(coordinate, radius) {
      const here = toPoint(coordinate);
      return network.stops
        .map(stop => ({ stop, distance: Math.round(distance(here, toPoint(stop.coordinate))) }))
        .filter(({ distance }) => distance <= radius)
        .sort((a, b) => a.distance - b.distance);
    },
    search: createSearch(network.stops, lines),
    places: createPlaces(streets, network.stops, lines, land.towns),
    detours: () => planning.detours(),
    itineraries: planner.itineraries,
  };
};
