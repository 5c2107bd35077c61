import type { Stop, TravelType } from '../types';
import type { World } from '../world';
import type { Itinerary, Leg } from './types';

export interface JourneyExample {
  from: Stop;
  to: Stop;
}

/** Stops between which the planner currently finds each type of route. */
export const journeyExamplesIn = ({ stops, clock, itineraries }: World) => {
  const asked = stops
    .filter(({ state }) => state === 'plain')
    .map((to, i, all) => ({ from: all[(i * 7) % 20]!, to }))
    .filter(({ from, to }) => from !== to)
    .map(ends => ({
      ends,
      list: itineraries({
        from: ends.from.coordinate,
        to: ends.to.coordinate,
        moment: clock.now(),
        isArrival: false,
        count: 5,
        travelTypes: ['bus', 'kelbo', 'tram', 'metro', 'train'],
        ownBicycle: true,
        hired: true,
        maxTransfers: 5,
        maxWalk: 2000,
        pace: 75,
      }),
    }));
  const between = (fits: (itinerary: Itinerary) => boolean): JourneyExample | undefined =>
    asked.find(({ list }) => list.some(fits))?.ends;
  const by = (kind: Leg['kind']) => between(({ legs }) => legs.some(leg => leg.kind === kind));
  const on = (type: TravelType) =>
    between(({ legs }) => legs.some(leg => leg.kind === 'ride' && leg.ride.line.travelType === type));
  const changing = (times: number) =>
    between(({ legs }) => legs.filter(({ kind }) => kind === 'ride').length === times + 1);
  return {
    byTram: on('tram'),
    byMetro: on('metro'),
    byTrain: on('train'),
    oneChange: changing(1),
    twoChanges: changing(2),
    ownBicycle: by('cycle'),
    sharedBicycle: by('hired-bicycle'),
    sharedScooter: by('hired-scooter'),
    stopNotServed: between(({ isPossible }) => !isPossible),
  };
};
