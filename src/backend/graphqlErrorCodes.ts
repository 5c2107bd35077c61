import { ApolloError } from '@apollo/client/errors';
import type { GraphQLFormattedError } from 'graphql';

const hasCode = (code: string) => (entry: GraphQLFormattedError) => entry.extensions?.code === code;

/** Whether the backend answered with this error code. Accepts any value and never throws. */
export const containsErrorCode = (error: unknown, code: string): boolean => {
  try {
    return (error as ApolloError).graphQLErrors.some(hasCode(code));
  } catch {
    return false;
  }
};

/** The code of the first GraphQL error, if any. */
export const getFirstErrorCode = (error: unknown): string | undefined => {
  const code = error instanceof ApolloError ? error.graphQLErrors[0]?.extensions?.code : undefined;
  return typeof code === 'string' ? code : undefined;
};

/** The GraphQL error with this code, for its `extensions.meta`. */
export const getErrorWithCode = (error: unknown, code: string): GraphQLFormattedError | undefined => {
  try {
    return error instanceof ApolloError ? error.graphQLErrors.find(hasCode(code)) : undefined;
  } catch {
    return undefined;
  }
};

/** Whether the backend rejects the traveller's login. */
export const isLoginRefused = (error: unknown) =>
  error instanceof ApolloError &&
  error.graphQLErrors.some(({ extensions }) => [401, 403].includes(Number(extensions?.status)));
