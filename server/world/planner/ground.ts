import type { Districts } from '../land/districts';
import type { Land } from '../land/land';
import type { Network } from '../network/network';
import type { Line, Stop } from '../types';
import { createFootways, type Spot } from './footways';
import { createHire } from './hire';

/** In metres: the maximum distance between two stops for a transfer. */
export const CHANGE = 450;

/** The data that is the same for all searches: streets, stops and the distances between them. */
export type Ground = ReturnType<typeof createGround>;

export const createGround = (land: Land, districts: Districts, { stops, lines, places }: Network) => {
  const footways = createFootways([...land.plane.ways, ...districts.streets]);
  const numbers = new Map(stops.map(({ id }, number) => [id, number]));
  const timetabled = lines.map(({ line }) => line).filter(({ isFlex }) => !isFlex);
  const linesAt = ({ id }: Stop): Line[] => timetabled.filter(({ stopIds }) => stopIds.includes(id));
  const spots = stops.map((stop): Spot | undefined =>
    linesAt(stop).length ? footways.spot(places.get(stop.id)!) : undefined,
  );
  return {
    footways,
    lines: timetabled,
    spots,
    numberOf: (stopId: string): number => numbers.get(stopId)!,
    stations: stops.map(stop =>
      linesAt(stop).some(({ travelType }) => travelType === 'train' || travelType === 'metro'),
    ),
    hire: createHire(stops, spots, stop => linesAt(stop).length, footways),
    neighbours: spots.map((spot, from) => {
      if (!spot) return [];
      const reach = footways.reach(spot, CHANGE);
      return spots.flatMap((other, to) => {
        const metres = other && to !== from ? reach.metresTo(other) : Infinity;
        return metres < Infinity ? [{ to, metres }] : [];
      });
    }),
  };
};
