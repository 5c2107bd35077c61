import { readFileSync } from 'node:fs';
import { createSchema } from 'graphql-yoga';
import type { Context } from '.';
import { refuse } from './refuse';
import { stopResolvers } from './stops';

/** The whole schema; a root field without a resolver says so by name. */
export const buildCompanySchema = () => {
  const schema = createSchema<Context>({
    typeDefs: readFileSync('server/schema.graphql', 'utf8'),
    resolvers: [stopResolvers],
  });
  for (const root of [schema.getQueryType(), schema.getMutationType()]) {
    for (const field of Object.values(root?.getFields() ?? {})) {
      field.resolve ??= () => {
        throw refuse(`"${field.name}" is not built yet.`, { code: 'NOT_IMPLEMENTED', status: 501 });
      };
    }
  }
  return schema;
};
