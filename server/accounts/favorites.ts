import type { Location, Route } from '@/backend/graphqlOperations';
import type { Coordinate, TravelType, World } from '../world';
import type { Account } from './types';

type Favorites = Pick<Account, 'stopIds' | 'lineGroupIds' | 'locations' | 'routes' | 'home'>;

const centre: Coordinate = { lt: 50.8503, ln: 4.3517 };
const travelTypes: TravelType[] = ['tram', 'bus', 'metro', 'train'];

/** The default favorites of an account. */
export const favoritesIn = (world: World): Favorites => {
  const stops = world
    .nearestStops(centre, 1500)
    .map(({ stop }) => stop)
    .filter(({ state }) => state === 'plain');
  const lines = travelTypes.flatMap(
    type => world.lines.find(({ travelType, state }) => travelType === type && state === 'plain') ?? [],
  );
  const place = (id: string, name: string, index: number): Location => {
    const street = world.streets[index % world.streets.length]!;
    const coordinate = street.paths[0]![0]!;
    return { id, name, alias: null, category: 'other', type: 'ADRES', coordinate };
  };
  const addressOf = (index: number) => {
    const { name, town } = world.streets[index % world.streets.length]!;
    return `${name.nl} ${index + 3}, ${town.postalCode} ${town.name.nl}`;
  };

  const home: Location = { ...place('home', addressOf(1), 1), category: 'ADRES', type: null };
  const work = place('work', 'Werk', 7);
  const route: Route = {
    id: 'to-work',
    transports: ['BUS', 'TRAM', 'METRO', 'TRAIN'],
    transfers: null,
    maxWalkDistance: null,
    departure: { name: home.name, type: 'ADRES', coordinate: home.coordinate },
    arrival: { name: work.name, type: 'ADRES', coordinate: work.coordinate },
  };
  return {
    stopIds: [0, 3, 5, 8].flatMap(index => stops[index]?.id ?? []),
    lineGroupIds: lines.map(({ groupId }) => groupId),
    locations: [work, { ...place('sports', 'Sporthal', 12), alias: 'Sport' }],
    routes: [route],
    home,
  };
};
