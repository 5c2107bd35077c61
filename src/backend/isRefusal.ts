import { ApolloError } from '@apollo/client/errors';

const OWN_FAULT = 'INTERNAL_SERVER_ERROR';

/**
 * The server has definitely refused the request. After a server error or without an answer it may still have been
 * carried out.
 */
export const isRefusal = (error: unknown) =>
  error instanceof ApolloError &&
  error.graphQLErrors.length > 0 &&
  error.graphQLErrors.every(({ extensions: { code = OWN_FAULT, status } = {} }) =>
    status === undefined ? code !== OWN_FAULT : Number(status) < 500,
  );
