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

/** Dutch and French; the same text twice if there is only one name. */
export interface LocalName {
  nl: string;
  fr: string;
  /** Only if it explains something; otherwise the Dutch name is used, as on signs. */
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
  /** One path for each part of the street. */
  paths: Coordinate[][];
}

export type Accessibility = 'MOTORISCHE_BEPERKING' | 'MOTORISCH_MET_ASSIST' | 'VISUELE_BEPERKING';

/** Changes of a stop; each value exists at least once. */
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

/** A stop on a certain date. */
export interface StopOnDay {
  stop: Stop;
  /** "dd/MM/yyyy" */
  date: string;
  lines: Line[];
  /** The stop that has replaced this one. */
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

/** A line in all directions; favorites are line groups. */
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
  /** The lines that have replaced a removed one. */
  replacementIds: string[];
  /** The ids in order; a circular line repeats its first stop at the end. */
  stopIds: string[];
  /** From the first stop to the last. */
  path: Coordinate[];
  isLoop: boolean;
}

/** A line on a certain date. */
export interface LineOnDay {
  line: Line;
  /** "dd/MM/yyyy" */
  date: string;
  isRemoved: boolean;
  isNew: boolean;
  isChanged: boolean;
  /** The first and the last day with a timetable, if they are near today. */
  nextInPlanning?: Moment;
  lastInPlanning?: Moment;
}

/** One run of a vehicle. */
export interface Ride {
  /** The line group, "_", the journey number, "_", the service day without dashes: "3012_1047_20270104". */
  id: string;
  line: Line;
  day: Day;
  /** Unique within the line group and the day. */
  journey: number;
  /** Identifies the vehicle's consecutive rides on one day. */
  block: number;
  vehicleNumber: string;
  /** Planned departure from the first stop and arrival at the last. */
  start: Moment;
  end: Moment;
  isCancelled: boolean;
  /** Without it there are no live times and no position. */
  isTracked: boolean;
  /** Undefined without a detour. */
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

/** A ride at a stop, as known at a certain moment. */
export interface Call {
  ride: Ride;
  stop: Stop;
  /** Starts at 0. */
  index: number;
  /** 1 for the first call of the ride at this stop, 2 for the second. */
  visitNr: number;
  isFirstStop: boolean;
  isLastStop: boolean;
  planned: CallTimes;
  /** Only set if `statuses` contains "REALTIME". */
  realtime?: CallTimes;
  statuses: RealtimeStatus[];
  /** From 0 (empty) to 1 (full); undefined if unknown. */
  occupancy?: { id: string; score: number };
  /** The next stop of a running ride; true for at most one call. */
  isHighlighted: boolean;
}

/** A vehicle's position at a certain moment. */
export interface VehiclePosition {
  vehicleNumber: string;
  ride: Ride;
  coordinate: Coordinate;
  /** Degrees clockwise from north. */
  heading: number;
  /** Undefined before the first departure. */
  lastStopId?: string;
  /** Only set while the vehicle is at a stop. */
  currentStopId?: string;
  /** Undefined at the last stop. */
  nextStopId?: string;
  /** When the position was reported; outdated for a vehicle that no longer sends reports. */
  timestamp: Moment;
}

/** A temporary change of a line's course, with skipped and replacement stops. */
export interface Detour {
  id: string;
  title: LocalName;
  lineIds: string[];
  /** The skipped stops. */
  stopIds: string[];
  replacementStopIds: string[];
  path: Coordinate[];
  from: Moment;
  to: Moment;
}

/** The path of a ride, and the parts of its line that it skips because of a detour. */
export interface RideCourse {
  driven: Coordinate[];
  closed: Coordinate[][];
}

export interface NearbyStop {
  stop: Stop;
  /** In metres. */
  distance: number;
}

export type SearchHit = { kind: 'stop'; stop: Stop } | { kind: 'line'; line: Line };

/** Changes by `/control` and by tests, which last until `reset`. */
export interface Interventions {
  cancelRide(rideId: string): void;
  /** Adds a delay, which can be negative. */
  delayRide(rideId: string, seconds: number): void;
  /** Changes the ride's delay so that the vehicle is at this stop now; false if it doesn't call there. */
  moveVehicle(vehicleNumber: string, stopId: string): boolean;
  /** The vehicle no longer reports its position. */
  silenceVehicle(vehicleNumber: string): void;
  reset(): void;
}
