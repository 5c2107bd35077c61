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

/** What the rest of the local network asks of the world. Answers about "now" follow its clock unless a moment is given. */
export interface World {
  seed: number;
  clock: Clock;
  /** What the base map is drawn from. */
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

  /** Every ride of the line that starts on the service day, in order of departure. */
  ridesOf(line: Line, day?: Day): Ride[];
  ride(id: string): Ride | undefined;
  callsOf(ride: Ride, at?: Moment): Call[];
  courseOf(ride: Ride): RideCourse;
  /** The calls at a stop that leave (at a last stop: arrive) from `from` up to, not including, `to`, in order of time. */
  passagesOf(stop: Stop, from: Moment, to: Moment, at?: Moment): Call[];
  /** The next calls that have not departed yet, arrivals at last stops left out; reaches into tomorrow's service. */
  nextPassagesOf(stop: Stop, count: number, at?: Moment): Call[];
  /**
   * The list of the stop screen: for a moment at or before now the last three departed calls and the rest of the
   * service day; for a later one up to ten calls before it and the rest of that day.
   */
  timetableOf(stop: Stop, from: Moment): Call[];

  /** The ride that the vehicle drives, or stands ready for, at a moment. */
  rideOfVehicle(vehicleNumber: string, at?: Moment): Ride | undefined;
  /** Absent while the vehicle is in the depot or cannot be followed. */
  positionOf(vehicleNumber: string, at?: Moment): VehiclePosition | undefined;
  /** Every vehicle on the road. */
  vehiclesOnTheRoad(at?: Moment): VehiclePosition[];

  nearestStops(coordinate: Coordinate, radius: number): NearbyStop[];
  /** Stops by name, town, street or number, lines by number or destination; best hits first, near ones before far ones. */
  search(query: string, options?: { near?: Coordinate; only?: 'stop' | 'line' }): SearchHit[];
  places: FindPlaces;
  /** In force now or in the coming days. */
  detours(): Detour[];
  /** Ways from door to door, in order of departure. */
  itineraries: Planner['itineraries'];
}
