import type { Coordinate, LocalName, Moment, Ride, TravelType } from '../types';

/** From door to door. */
export interface Itinerary {
  /** The same journey has the same id whenever it is asked for. */
  id: string;
  start: Moment;
  end: Moment;
  legs: Leg[];
  /** False when somebody would have to get on or off where the ride doesn't call. */
  isPossible: boolean;
}

interface Stretch {
  start: Moment;
  end: Moment;
  path: Coordinate[];
}

interface OwnLeg<Kind> extends Stretch {
  kind: Kind;
  metres: number;
}

export type SlowLeg = OwnLeg<'walk'> | OwnLeg<'cycle'>;

/** By a shared vehicle. */
export interface HiredLeg extends Stretch {
  kind: 'hired-bicycle' | 'hired-scooter';
  metres: number;
  /** The stands; scooters have none. */
  pickUp?: LocalName;
  dropOff?: LocalName;
}

export interface RideLeg extends Stretch {
  kind: 'ride';
  ride: Ride;
  /** The first and last call, as places in the ride. */
  from: number;
  to: number;
}

export type Leg = SlowLeg | HiredLeg | RideLeg;

export interface Question {
  from: Coordinate;
  to: Coordinate;
  moment: Moment;
  /** To be there by the moment, not to leave after it. */
  isArrival: boolean;
  /** How many itineraries are wanted. */
  count: number;
  travelTypes: TravelType[];
  ownBicycle: boolean;
  hired: boolean;
  maxTransfers: number;
  /** Metres, for each stretch on foot. */
  maxWalk: number;
  /** Metres a minute on foot. */
  pace: number;
}

export interface Planner {
  /** In order of departure. */
  itineraries(question: Question): Itinerary[];
}
