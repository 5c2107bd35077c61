export type * from './types';
export type { World } from './world';
export { createClock, type Clock } from './clock';
export { createWorld } from './createWorld';
export type { Place, PlaceKind } from './places';
export type { HiredLeg, Itinerary, Leg, Question, RideLeg, SlowLeg } from './planner';
export { encodePolyline } from './flexiblePolyline';
export * from './time';
