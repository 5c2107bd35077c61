import type { Coordinate, LocalName, Moment, Ride, TravelType } from '../types';

/** A route from door to door. */
export interface Itinerary {
  /** The same for the same route in every search. */
  id: string;
  start: Moment;
  end: Moment;
  legs: Leg[];
  /** False if the traveller would have to get on or off at a stop that is skipped because of a detour. */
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
  /** The station; undefined for scooters. */
  pickUp?: LocalName;
  dropOff?: LocalName;
}

export interface RideLeg extends Stretch {
  kind: 'ride';
  ride: Ride;
  /** The indexes of the first and last call in the ride. */
  from: number;
  to: number;
}

export type Leg = SlowLeg | HiredLeg | RideLeg;

export interface Question {
  from: Coordinate;
  to: Coordinate;
  moment: Moment;
  /** Search by arrival instead of departure. */
  isArrival: boolean;
  /** The number of results. */
  count: number;
  travelTypes: TravelType[];
  ownBicycle: boolean;
  hired: boolean;
  maxTransfers: number;
  /** In metres, for each walk. */
  maxWalk: number;
  /** In metres per minute, on foot. */
  pace: number;
}

export interface Planner {
  /** By departure. */
  itineraries(question: Question): Itinerary[];
}
