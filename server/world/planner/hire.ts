import { distance, type Point } from '../geometry';
import { fractionOf } from '../random';
import type { LocalName, Stop } from '../types';
import type { Footways, Spot } from './footways';

/** Shared vehicles of two operators: bicycles at stations, scooters anywhere in the streets. */
export interface Hire {
  /** Beside busy stops, whose names they have. */
  stands: { spot: Spot; name: LocalName; stop: number }[];
  /** The positions change every day. */
  scooters(day: string): Spot[];
}

const SCOOTERS = 90;
/** In metres from the centre: the area in which scooters may be parked. */
const SCOOTER_LIMIT = 3600;
const BUSY = 3;

export const createHire = (
  stops: Stop[],
  spots: (Spot | undefined)[],
  linesAt: (stop: Stop) => number,
  footways: Footways,
): Hire => {
  let placed: { day: string; spots: Spot[] } | undefined;
  return {
    stands: stops.flatMap((stop, number) => {
      const spot = spots[number];
      return spot && stop.town.isCity && linesAt(stop) >= BUSY
        ? [{ spot, name: stop.name, stop: number }]
        : [];
    }),
    scooters(day) {
      if (placed?.day !== day) {
        const date = Number(day.replaceAll('-', ''));
        const places = Array.from({ length: SCOOTERS }, (_, i): Point => {
          const turn = fractionOf(date, i) * 2 * Math.PI;
          const reach = Math.sqrt(fractionOf(date, i, 1)) * SCOOTER_LIMIT;
          return [Math.cos(turn) * reach, Math.sin(turn) * reach];
        });
        placed = { day, spots: places.flatMap(place => footways.crossingNear(place) ?? []) };
      }
      return placed.spots;
    },
  };
};

export const isWhereScootersMayBeLeft = ({ point }: Spot): boolean =>
  distance(point, [0, 0]) <= SCOOTER_LIMIT;
