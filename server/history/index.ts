import type { FastifyInstance } from 'fastify';
import type { Company } from '../company';
import { languageFrom } from '../pages/page';
import { textIn } from '../request';
import { allTicketsOf } from './history';

/** `GET /products/history/pdf?ids=…`: the account's selected tickets as a PDF. */
export const serveHistory = async (app: FastifyInstance, company: Company) => {
  app.get('/products/history/pdf', async ({ headers, query }, reply) => {
    const account = await company.tokens.accountOf(headers.authorization);
    if (!account) return reply.code(401).send({ error: 'Log in first' });

    const ids = textIn(query, 'ids').split(',');
    const tickets = allTicketsOf(company, account).filter(({ id }) => ids.includes(id));
    if (!tickets.length) return reply.code(404).send({ error: 'There are no such tickets' });
    // Loaded with the first document, so that the server starts faster.
    const { documentOf } = await import('./document');
    return reply
      .type('application/pdf')
      .send(documentOf(account, tickets, languageFrom(headers['accept-language'] ?? '')));
  });
};
