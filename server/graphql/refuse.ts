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
