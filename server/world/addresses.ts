import type { Line, Ride, Stop } from './types';

/** Where the app shows them. */
export const addressOfStop = ({ id }: Stop) => `/stop/${id}`;
export const addressOfLine = ({ entityNumber, directionCode, number }: Line) =>
  `/line/${entityNumber}/${directionCode}/${number}`;
export const addressOfRide = ({ line, id }: Ride) => `/ride/${line.id}/${id}`;
