import type { Detour, Line, Ride, Stop } from './types';

/** The addresses in the app. */
export const addressOfStop = ({ id }: Stop) => `/stop/${id}`;
export const addressOfLine = ({ entityNumber, directionCode, number }: Line) =>
  `/line/${entityNumber}/${directionCode}/${number}`;
export const addressOfRide = ({ line, id }: Ride) => `/ride/${line.id}/${id}`;
/** A link contains the detour's id twice: as event and as group. */
export const addressOfDetour = ({ id, stopIds, lineIds }: Detour, by: 'stop' | 'line') =>
  `/detour/${by}/${by === 'stop' ? stopIds[0] : lineIds[0]}/${id}/${id}`;
