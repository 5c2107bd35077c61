import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { Company } from '../company';
import { originOf } from '../request';
import { createCommands, type CommandName } from './commands';
import { createFaults } from './faults';
import { inputs } from './inputs';
import { createJournal } from './journal';

/** Asks the route that was found: an address can be written in many ways. */
const isControl = ({ routeOptions }: FastifyRequest) => routeOptions.url?.startsWith('/control/');

/** This machine only, and no page of another site that happens to be open on it; through a proxy anybody comes from here. */
const isFromHere = (request: FastifyRequest) => {
  const { origin } = request.headers;
  return (
    !process.env.PUBLIC_HOST &&
    /^(127\.|::1$|::ffff:127\.)/.test(request.ip) &&
    /^(localhost|127\.0\.0\.1|\[::1\])$/.test(request.hostname) &&
    (!origin || origin === originOf(request))
  );
};

/** `/control`: the hands that change the company while it runs. Its hooks see every route registered after it. */
export const openControl = (app: FastifyInstance, company: Company) => {
  const journal = createJournal(company.world.clock);
  const faults = createFaults();
  const commands = createCommands(company, journal, faults);

  app.addHook('onRequest', async (request, reply) => {
    if (isControl(request) && !isFromHere(request))
      return reply.code(403).send({ error: 'Only from this machine' });
    return undefined;
  });
  app.addHook('preHandler', async (request, reply) => {
    const isFile = request.routeOptions.url?.endsWith('*') ?? true;
    if (isControl(request)) return undefined;
    if (!isFile) journal.note(request);
    return faults.inject(request, reply);
  });

  for (const name of Object.keys(commands) as CommandName[]) {
    const run = commands[name] as (input: unknown) => unknown;
    app.post(`/control/${name}`, { schema: { body: inputs[name] } }, async ({ body }, reply) =>
      reply.send(run(body)),
    );
  }
};
