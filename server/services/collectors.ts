import type { FastifyInstance } from 'fastify';

/**
 * Where analytics, crash reports and push calls end. Nothing is kept here: with `/control` switched on, its journal
 * holds what came.
 */
export const serveCollectors = async (app: FastifyInstance) => {
  const asJson = { parseAs: 'string' as const };
  // The hub names a media type of its own; beacons of a closing page come as plain text.
  app.addContentTypeParser(
    ['application/vnd.microsoft.servicebus.json', 'text/plain'],
    asJson,
    app.getDefaultJsonParser('error', 'error'),
  );
  app.post('/apptracking/messages', (_, reply) => reply.code(201).send());
  app.post('/2/httpapi', () => ({ code: 200 }));
  app.post('/collect/:name', (_, reply) => reply.code(204).send());
};
