import type { FastifyInstance } from 'fastify';
import { createYoga, type Plugin } from 'graphql-yoga';
import type { Company } from '../company';
import { languageFrom } from '../pages/page';
import { originOf } from '../request';
import type { Context } from './context';
import { maskError } from './errors';
import { createRecords } from './records';
import { buildCompanySchema } from './schema';

/** The app's longest operation has 700; the limit protects the parser. */
const MAX_TOKENS = 2000;

const withoutEndlessQuestions: Plugin = {
  onParse: ({ parseFn, setParseFn }) =>
    setParseFn((source, options) => parseFn(source, { ...options, maxTokens: MAX_TOKENS })),
};

/** `POST /graphql`: all operations of the app. */
export const serveGraphql = async (app: FastifyInstance, company: Company) => {
  const yoga = createYoga<Context>({
    schema: buildCompanySchema(),
    logging: false,
    landingPage: false,
    maskedErrors: { maskError },
    cors: false,
    plugins: [withoutEndlessQuestions],
  });
  app.post('/graphql', { bodyLimit: 200_000 }, async (request, reply) => {
    const { authorization } = request.headers;
    const language = languageFrom(String(request.headers.devicelang));
    const answer = await yoga.handleNodeRequestAndResponse(request, reply, {
      ...company,
      hasToken: Boolean(authorization),
      account: await company.tokens.accountOf(authorization),
      records: createRecords(company.world, language),
      language,
      origin: originOf(request),
    });
    // Its text instead of its stream, which would be compressed even if it is short.
    return reply
      .code(answer.status)
      .headers({
        ...Object.fromEntries(answer.headers),
        date: new Date(company.world.clock.now()).toUTCString(),
      })
      .send(await answer.text());
  });
};
