import type { Detour, Line, Ride, Stop } from './types';

/** Where the app shows them. */
export const addressOfStop = ({ id }: Stop) => `/stop/${id}`;
export const addressOfLine = ({ entityNumber, directionCode, number }: Line) =>
  `/line/${entityNumber}/${directionCode}/${number}`;
export const addressOfRide = ({ line, id }: Ride) => `/ride/${line.id}/${id}`;
/** A link names the detour twice: as the event, and as the group of events that it belongs to. */
export const addressOfDetour = ({ id, stopIds, lineIds }: Detour, by: 'stop' | 'line') =>
  `/detour/${by}/${by === 'stop' ? stopIds[0] : lineIds[0]}/${id}/${id}`;
