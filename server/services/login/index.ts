import type { FastifyInstance, FastifyReply } from 'fastify';
import type { TokenAnswer } from '../../accounts';
import type { Company } from '../../company';
import { textIn } from '../../request';
import { serveLoginPage } from './authorize';
import { createCodes } from './codes';

const refuse = (reply: FastifyReply, error: string, error_description: string) =>
  reply.code(403).send({ error, error_description });

const answer = (reply: FastifyReply, tokens?: TokenAnswer) =>
  tokens ? reply.send(tokens) : refuse(reply, 'invalid_grant', 'Unknown or invalid refresh token.');

/** The identity provider: login page, tokens and their renewal. */
export const serveLogin = async (app: FastifyInstance, company: Company) => {
  const { tokens, world } = company;
  const codes = createCodes(() => world.clock.now());

  serveLoginPage(app, company, codes);

  app.post('/oauth/token', async ({ body }, reply) => {
    const field = (name: string) => textIn(body, name);
    const scope = field('scope') || undefined;
    if (field('grant_type') === 'refresh_token') {
      return answer(reply, await tokens.renew(field('refresh_token'), scope));
    }
    if (field('grant_type') !== 'authorization_code') {
      return refuse(reply, 'unsupported_grant_type', 'Only codes and refresh tokens are exchanged.');
    }
    const login = codes.take(field('code'), field('code_verifier'), field('redirect_uri'));
    return login && company.accounts.find(login.accountId)
      ? answer(reply, await tokens.issue(login.accountId, login.scope))
      : refuse(reply, 'invalid_grant', 'Invalid authorization code.');
  });

  app.post('/oauth/revoke', ({ body }, reply) => {
    tokens.revoke(textIn(body, 'token'));
    return reply.send();
  });

  app.post('/auth0/refresh', async ({ body }, reply) =>
    answer(reply, await tokens.renew(textIn(body, 'refreshToken'), textIn(body, 'scope') || undefined)),
  );
};
