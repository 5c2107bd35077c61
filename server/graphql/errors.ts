import { GraphQLError } from 'graphql';

interface Reason {
  /** The code by which the app recognises the error. */
  code: string;
  status?: number;
  meta?: Record<string, unknown>;
}

/** Creates an error for the app; resolvers throw it. */
export const refuse = (message: string, { code, status = 400, meta }: Reason) =>
  new GraphQLError(message, { extensions: { code, status, ...(meta && { meta }) } });

/** Intended errors and invalid queries are returned unchanged; unexpected errors are logged and masked. */
export const maskError = (error: unknown): Error => {
  // Invalid queries have no path. Unexpected errors have no extensions, in spite of the type.
  const isMeant =
    error instanceof GraphQLError && (!error.path || !error.originalError || error.extensions?.code);
  if (isMeant) return error;
  console.error(error);
  const { path, nodes } = error instanceof GraphQLError ? error : {};
  const extensions = { code: 'INTERNAL_SERVER_ERROR', status: 500 };
  return new GraphQLError('Something went wrong.', { path, nodes, extensions });
};
