import type { RouteResult, RouteResultStep } from '@/backend/graphqlOperations';
import type { Itinerary, Leg, World } from '../../world';
import type { Records } from '../records';
import { minutesBetween } from '../../world/time';
import { writeLeg } from './steps';

/** Converts an itinerary to a route, with a step for each wait. */
export const writeRoute = (itinerary: Itinerary, world: World, records: Records): RouteResult => {
  const { id, legs, start, end, isPossible } = itinerary;
  const steps = legs.flatMap((leg, i): RouteResultStep[] => {
    const before = legs[i - 1];
    const wait = before ? minutesBetween(before.end, leg.start) : 0;
    return [
      ...(wait ? [{ __typename: 'WaitingStep' as const, type: 'WAITING' as const, minutes: wait }] : []),
      ...writeLeg(leg, { before, after: legs[i + 1], world, records }),
    ];
  });
  return {
    id,
    routeIsPossible: isPossible,
    departureTimestamp: new Date(start).toISOString(),
    arrivalTimestamp: new Date(end).toISOString(),
    nrOfTransfers: Math.max(0, legs.filter(({ kind }) => kind !== 'walk' && kind !== 'cycle').length - 1),
    nrOfStopsNotServed: steps.reduce(
      (sum, step) => sum + ('nrOfStopsNotServed' in step ? (step.nrOfStopsNotServed ?? 0) : 0),
      0,
    ),
    walkingMinutes: minutesOn(legs, ['walk']),
    bikingMinutes: minutesOn(legs, ['cycle', 'hired-bicycle', 'hired-scooter']),
    totalMinutes: minutesBetween(start, end),
    steps,
  };
};

const minutesOn = (legs: Leg[], kinds: Leg['kind'][]) =>
  legs
    .filter(({ kind }) => kinds.includes(kind))
    .reduce((sum, { start, end }) => sum + minutesBetween(start, end), 0);
