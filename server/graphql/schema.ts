import { readFileSync } from 'node:fs';
import { createSchema } from 'graphql-yoga';
import type { Context } from './context';
import { deviceMutations } from './account/devices';
import { favoriteMutations } from './account/favorites';
import { profileMutations, profileQueries } from './account/profile';
import { widgetMutations, widgetQueries } from './account/widgets';
import { announcementQueries } from './announcements';
import { gridQueries } from './grid';
import { lineQueries } from './lines';
import { rideQueries } from './rides';
import { travelMutations, travelQueries } from '../boarding/resolvers';
import { cardMutations, cardQueries } from '../cards/resolvers';
import { historyQueries } from '../history/resolvers';
import { jointMutations } from '../jointTickets/resolvers';
import { shopMutations, shopQueries } from '../shop/resolvers';
import { ticketMutations, ticketQueries } from '../tickets/resolvers';
import { routeQueries } from './routes';
import { searchQueries } from './search';
import { stopQueries } from './stops';

const resolvers = {
  Query: {
    ...stopQueries,
    ...searchQueries,
    ...lineQueries,
    ...gridQueries,
    ...rideQueries,
    ...routeQueries,
    ...announcementQueries,
    ...profileQueries,
    ...widgetQueries,
    ...travelQueries,
    ...ticketQueries,
    ...cardQueries,
    ...shopQueries,
    ...historyQueries,
  },
  Mutation: {
    ...profileMutations,
    ...favoriteMutations,
    ...widgetMutations,
    ...deviceMutations,
    ...ticketMutations,
    ...travelMutations,
    ...cardMutations,
    ...shopMutations,
    ...jointMutations,
  },
};

/** The executable schema. Root fields without a resolver are reported at the start. */
export const buildCompanySchema = () => {
  const schema = createSchema<Context>({
    typeDefs: readFileSync('server/schema.graphql', 'utf8'),
    resolvers,
  });
  for (const root of [schema.getQueryType(), schema.getMutationType()]) {
    const open = Object.values(root?.getFields() ?? {}).filter(({ resolve }) => !resolve);
    if (open.length) throw new Error(`Nobody answers ${open.map(({ name }) => name).join(', ')}.`);
  }
  return schema;
};
