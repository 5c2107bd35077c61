import type { Clock } from './clock';
import type { Districts } from './land/districts';
import type { Land } from './land/land';
import type { FindPlaces } from './places';
import type { Planner } from './planner';
import type {
  Call,
  Coordinate,
  Day,
  Detour,
  Interventions,
  Line,
  LineGroup,
  LineOnDay,
  Moment,
  NearbyStop,
  Ride,
  RideCourse,
  SearchHit,
  Stop,
  StopOnDay,
  Street,
  Town,
  VehiclePosition,
} from './types';

/** The interface of the world for the rest of the server. "Now" is the time of its clock unless a moment is given. */
export interface World {
  seed: number;
  clock: Clock;
  /** The data for the base map. */
  land: Land;
  districts: Districts;
  towns: Town[];
  streets: Street[];
  stops: Stop[];
  lines: Line[];
  lineGroups: LineGroup[];
  interventions: Interventions;

  stop(id: string): Stop | undefined;
  line(id: string): Line | undefined;
  lineGroup(id: string): LineGroup | undefined;
  stopOn(stop: Stop, day?: Day): StopOnDay;
  lineOn(line: Line, day?: Day): LineOnDay;

  /** The line's rides on a service day, by departure. */
  ridesOf(line: Line, day?: Day): Ride[];
  ride(id: string): Ride | undefined;
  callsOf(ride: Ride, at?: Moment): Call[];
  courseOf(ride: Ride): RideCourse;
  /** The calls that depart (or at a last stop: arrive) in this period, excluding `to`, in order of time. */
  passagesOf(stop: Stop, from: Moment, to: Moment, at?: Moment): Call[];
  /** The next departures, also of tomorrow, without rides that end here. */
  nextPassagesOf(stop: Stop, count: number, at?: Moment): Call[];
  /**
   * The list of the stop screen: for a moment at or before now the last three departed calls and the rest of the
   * service day; for a later one up to ten calls before it and the rest of that day.
   */
  timetableOf(stop: Stop, from: Moment): Call[];

  /** The vehicle's current ride, or the next one if it is waiting for its departure. */
  rideOfVehicle(vehicleNumber: string, at?: Moment): Ride | undefined;
  /** Undefined if the vehicle is in the depot or isn't tracked. */
  positionOf(vehicleNumber: string, at?: Moment): VehiclePosition | undefined;
  /** All vehicles in service. */
  vehiclesOnTheRoad(at?: Moment): VehiclePosition[];

  nearestStops(coordinate: Coordinate, radius: number): NearbyStop[];
  /**
   * Searches stops by name, town, street or number, and lines by number or destination. The best matches come first,
   * then the nearest ones.
   */
  search(query: string, options?: { near?: Coordinate; only?: 'stop' | 'line' }): SearchHit[];
  places: FindPlaces;
  /** Current detours and those of the next days. */
  detours(): Detour[];
  /** Routes from door to door, by departure. */
  itineraries: Planner['itineraries'];
}
