import type { FastifyInstance, FastifyRequest } from 'fastify';
import { getDefaultConsents } from '@/config/remoteConfigGetters';
import type { ConsentAnswer } from '../accounts';
import type { Company } from '../company';
import { textIn } from '../request';

const purposes = getDefaultConsents(undefined).map(({ id, name, description }) => ({
  Id: id,
  Label: name.en,
  Description: description.en,
  Languages: (['nl', 'fr', 'en'] as const).map(Language => ({
    Language,
    Name: name[Language],
    Description: description[Language],
  })),
}));

/** The consent service, with the answers of devices and accounts. */
export const serveConsents = async (app: FastifyInstance, { accounts, tokens }: Company) => {
  const devices = new Map<string, Record<string, ConsentAnswer>>();
  const answersOf = (identifier: string) =>
    accounts.find(identifier)?.consents ?? devices.get(identifier) ?? {};
  /** An account's answers need its token; a device only has its id. */
  const isAllowed = async (identifier: string, { headers }: FastifyRequest) =>
    !accounts.find(identifier) || (await tokens.accountOf(headers.authorization))?.id === identifier;
  const refusal = { error: 'Log in first.' };
  const centre = '/consent/v1/preferencecenters/:centre';

  app.get(`${centre}/preferences`, () => ({ Purposes: purposes }));

  // Only returns answered purposes; the app asks for the others.
  app.get(`${centre}/datasubjects/preferences`, async (request, reply) => {
    const identifier = textIn(request.headers, 'identifier');
    if (!(await isAllowed(identifier, request))) return reply.code(401).send(refusal);
    const answers = answersOf(identifier);
    return {
      Purposes: purposes.flatMap(purpose => {
        const TransactionStatus = answers[purpose.Id];
        return TransactionStatus ? { ...purpose, TransactionStatus } : [];
      }),
    };
  });

  app.post('/request/v1/consentreceipts', async (request, reply) => {
    const { body } = request;
    const identifier = textIn(body, 'identifier');
    const given = (body as { purposes?: unknown } | null)?.purposes;
    if (!identifier || !Array.isArray(given)) {
      return reply.code(400).send({ error: 'A receipt needs an identifier and its purposes' });
    }
    if (!(await isAllowed(identifier, request))) return reply.code(401).send(refusal);
    const known = given.filter(purpose => purposes.some(({ Id }) => Id === textIn(purpose, 'Id')));
    const answers = Object.fromEntries(
      known.map(purpose => [
        purpose.Id,
        textIn(purpose, 'TransactionType') === 'WITHDRAWN' ? 'WITHDRAWN' : 'ACTIVE',
      ]),
    ) as Record<string, ConsentAnswer>;
    const account = accounts.find(identifier);
    if (account) Object.assign(account.consents, answers);
    else devices.set(identifier, { ...devices.get(identifier), ...answers });
    return reply.code(201).send({ receipt: `${identifier}-${given.length}` });
  });
};
