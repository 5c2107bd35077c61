import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { Company } from '../company';
import { isFromHere } from '../request';
import { createCommands, type CommandName } from './commands';
import { createFaults } from './faults';
import { inputs } from './inputs';
import { createJournal } from './journal';

/** By the matched route, since the same address can be written in different ways. */
const isControl = ({ routeOptions }: FastifyRequest) => routeOptions.url?.startsWith('/control/');

/**
 * `/control`: changes the state of the local network while it runs. Must be registered before the routes that its
 * hooks observe.
 */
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
