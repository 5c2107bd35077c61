/**
 * The things of which the world is made, as the rest of the local network knows them.
 *
 * Moments are milliseconds since 1970, days are written "yyyy-MM-dd". Rides belong to service days, which begin at 04:00
 * and take the rides after midnight with them; records of stops and lines belong to calendar days (`time.ts` tells both).
 */

export type Moment = number;
export type Day = string;

export interface Coordinate {
  lt: number;
  ln: number;
}

/** A name in both languages of the region; a place with one name has it twice. */
export interface LocalName {
  nl: string;
  fr: string;
  /** Only where it explains something. Others read the Dutch name, as it stands on the sign. */
  en?: string;
}

export interface Town {
  name: LocalName;
  coordinate: Coordinate;
  postalCode: string;
  isCity: boolean;
}

export interface Street {
  name: LocalName;
  town: Town;
  /** One list of points for each stretch of the street. */
  paths: Coordinate[][];
}

export type Accessibility = 'MOTORISCHE_BEPERKING' | 'MOTORISCH_MET_ASSIST' | 'VISUELE_BEPERKING';

/** What has happened to a stop, or will; each value exists at least once in the world. */
export type StopState =
  | 'plain'
  | 'removed'
  | 'removed-alone'
  | 'redirected'
  | 'redirected-tomorrow'
  | 'new'
  | 'changed'
  | 'starts-later'
  | 'ended';

export interface Stop {
  id: string;
  name: LocalName;
  town: Town;
  street: LocalName;
  coordinate: Coordinate;
  accessibility: Accessibility[];
  state: StopState;
}

/** A stop as it is on one calendar day. */
export interface StopOnDay {
  stop: Stop;
  /** "dd/MM/yyyy" */
  date: string;
  lines: Line[];
  /** The stop that has taken this one's place. */
  redirectId?: string;
  isServed: boolean;
  isRemoved: boolean;
  isNew: boolean;
  isChanged: boolean;
  isFlexOnly: boolean;
  isKelboOnly: boolean;
  isTemporary: boolean;
  nextInPlanning?: Moment;
  lastInPlanning?: Moment;
}

export type TravelType = 'bus' | 'tram' | 'metro' | 'train' | 'kelbo';
export type LineType = 'BUS' | 'TRAM' | 'RAVELO' | 'KELBOLIJN';
export type Operator = 'RAVELO' | 'QUVA' | 'ZERL' | 'WOV';
export type LineState = 'plain' | 'removed' | 'removed-alone' | 'starts-later' | 'ended' | 'new' | 'changed';

export interface LineColors {
  backgroundColor: string;
  backgroundBorderColor: string;
  foregroundColor: string;
  foregroundBorderColor: string;
}

/** A line with its directions; a favorite line is a group. */
export interface LineGroup {
  /** Four characters: the entity's number, then the line's number in three digits. */
  id: string;
  lines: Line[];
}

/** One direction of a line. */
export interface Line {
  /** `entityNumber` × 1000 + `number`, then `directionCode`. */
  id: string;
  groupId: string;
  entityNumber: number;
  number: number;
  directionCode: number;
  numberPublic: string;
  destination: LocalName;
  description: LocalName;
  colors: LineColors;
  travelType: TravelType;
  lineType: LineType;
  operator: Operator;
  isFlex: boolean;
  state: LineState;
  otherDirectionId?: string;
  /** Lines that took the place of a removed one. */
  replacementIds: string[];
  /** The stops in order; a looping line names its first stop again at the end. */
  stopIds: string[];
  /** The course, from the first stop to the last. */
  path: Coordinate[];
  isLoop: boolean;
}

/** A line as it is on one calendar day. */
export interface LineOnDay {
  line: Line;
  /** "dd/MM/yyyy" */
  date: string;
  isRemoved: boolean;
  isNew: boolean;
  isChanged: boolean;
  /** The first and last day with a timetable, where they are near enough to matter. */
  nextInPlanning?: Moment;
  lastInPlanning?: Moment;
}

/** One journey of one vehicle. */
export interface Ride {
  /** The line group, "_", the journey number, "_", the service day without dashes: "3012_1047_20270104". */
  id: string;
  line: Line;
  day: Day;
  /** Unique within the line group and the day. */
  journey: number;
  /** The vehicle's day is a block: the rides that it drives one after another. */
  block: number;
  vehicleNumber: string;
  /** Planned departure from the first stop and arrival at the last. */
  start: Moment;
  end: Moment;
  isCancelled: boolean;
  /** The vehicle can be followed; without tracking there are no realtime records and no position. */
  isTracked: boolean;
  /** The detour that the ride takes, if any. */
  detour?: Detour;
}

export type RealtimeStatus =
  | 'ARRIVING_AT_STOP'
  | 'ATSTOP'
  | 'CANCELLED'
  | 'DEPARTED'
  | 'EARLY'
  | 'LATE'
  | 'NOREALTIME'
  | 'NOT_SERVED'
  | 'NOW'
  | 'NO_LIVE_TRACKING'
  | 'ON_TIME'
  | 'REALTIME';

export interface CallTimes {
  arrival: Moment;
  departure: Moment;
}

/** A ride's call at a stop, as known at one moment. */
export interface Call {
  ride: Ride;
  stop: Stop;
  /** The position in the ride, from 0. */
  index: number;
  /** 1 for the first call of the ride at this stop, 2 for the second. */
  visitNr: number;
  isFirstStop: boolean;
  isLastStop: boolean;
  planned: CallTimes;
  /** Present exactly when `statuses` holds "REALTIME". */
  realtime?: CallTimes;
  statuses: RealtimeStatus[];
  /** From 0, empty, to 1, full; absent where nothing is known. */
  occupancy?: { id: string; score: number };
  /** The stop that a running ride serves next; at most one call of a ride. */
  isHighlighted: boolean;
}

/** Where a vehicle is at one moment. */
export interface VehiclePosition {
  vehicleNumber: string;
  ride: Ride;
  coordinate: Coordinate;
  /** Degrees clockwise from north. */
  heading: number;
  /** The last stop served; absent before the first departure. */
  lastStopId?: string;
  /** The stop at which the vehicle stands. */
  currentStopId?: string;
  /** Absent once the vehicle has reached its last stop. */
  nextStopId?: string;
  /** The moment of the fix: older than the clock for a vehicle that has fallen silent. */
  timestamp: Moment;
}

/** Lines leave their course for a while: some stops are not served, others stand in for them. */
export interface Detour {
  id: string;
  title: LocalName;
  lineIds: string[];
  /** Stops that the lines leave out. */
  stopIds: string[];
  replacementStopIds: string[];
  path: Coordinate[];
  from: Moment;
  to: Moment;
}

/** Where a ride drives, and the stretches of its line that it leaves out because of a detour. */
export interface RideCourse {
  driven: Coordinate[];
  closed: Coordinate[][];
}

export interface NearbyStop {
  stop: Stop;
  /** Metres. */
  distance: number;
}

export type SearchHit = { kind: 'stop'; stop: Stop } | { kind: 'line'; line: Line };

/** Hands for `/control` and for tests: each change holds for every answer until `reset`. */
export interface Interventions {
  cancelRide(rideId: string): void;
  /** More or less delay than the ride would have had. */
  delayRide(rideId: string, seconds: number): void;
  /** The vehicle's ride runs early or late so that it stands at this stop now; false when it does not call there. */
  moveVehicle(vehicleNumber: string, stopId: string): boolean;
  /** The vehicle sends no new position from now on. */
  silenceVehicle(vehicleNumber: string): void;
  reset(): void;
}
