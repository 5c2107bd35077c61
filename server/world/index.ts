export type * from './types';
export { createClock, type Clock } from './clock';
export { createWorld } from './createWorld';
export { encodePolyline } from './flexiblePolyline';
export * from './time';
