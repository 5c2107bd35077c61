import { readFileSync } from 'node:fs';
import type { FastifyInstance } from 'fastify';
import { createSchema, createYoga } from 'graphql-yoga';
import type { World } from '../world';
import { stopResolvers } from './stops';

export interface Context {
  world: World;
}

/** `POST /graphql`: every operation of the app, answered from the world and its clock. */
export const serveGraphql = async (app: FastifyInstance, context: Context) => {
  const yoga = createYoga<Context>({
    schema: createSchema({
      typeDefs: readFileSync('server/schema.graphql', 'utf8'),
      resolvers: [stopResolvers],
    }),
    context,
    logging: false,
    landingPage: false,
    maskedErrors: false,
  });
  app.route({
    url: '/graphql',
    method: ['POST', 'OPTIONS'],
    handler: (request, reply) => yoga.handleNodeRequestAndResponse(request, reply, context),
  });
};
