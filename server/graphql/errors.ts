import { GraphQLError } from 'graphql';

interface Reason {
  /** What the app tells errors apart by. */
  code: string;
  status?: number;
  meta?: Record<string, unknown>;
}

/** An error as the app reads it; resolvers throw it. */
export const refuse = (message: string, { code, status = 400, meta }: Reason) =>
  new GraphQLError(message, { extensions: { code, status, ...(meta && { meta }) } });

/** Refusals and faults in a question go out as they are; a fault of ours goes to the log. */
export const maskError = (error: unknown): Error => {
  // A faulty question fails before any field is asked, so it has no path. What a resolver throws by accident comes
  // without extensions, whatever the type says.
  const isMeant =
    error instanceof GraphQLError && (!error.path || !error.originalError || error.extensions?.code);
  if (isMeant) return error;
  console.error(error);
  const { path, nodes } = error instanceof GraphQLError ? error : {};
  const extensions = { code: 'INTERNAL_SERVER_ERROR', status: 500 };
  return new GraphQLError('Something went wrong.', { path, nodes, extensions });
};
