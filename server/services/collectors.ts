import type { FastifyInstance } from 'fastify';

/**
 * Receives analytics, crash reports and push calls. They are only recorded by the journal, if `/control` is enabled.
 */
export const serveCollectors = async (app: FastifyInstance) => {
  const asJson = { parseAs: 'string' as const };
  // The event hub has its own media type, and beacons from a closing page are sent as plain text.
  app.addContentTypeParser(
    ['application/vnd.microsoft.servicebus.json', 'text/plain'],
    asJson,
    app.getDefaultJsonParser('error', 'error'),
  );
  app.post('/apptracking/messages', (_, reply) => reply.code(201).send());
  app.post('/2/httpapi', () => ({ code: 200 }));
  app.post('/collect/:name', (_, reply) => reply.code(204).send());
};
