import { ApolloError } from '@apollo/client/errors';

const OWN_FAULT = 'INTERNAL_SERVER_ERROR';

/** The server read the request and said no. Its own faults, lost answers and silence prove nothing. */
export const isRefusal = (error: unknown) =>
  error instanceof ApolloError &&
  error.graphQLErrors.length > 0 &&
  error.graphQLErrors.every(({ extensions: { code = OWN_FAULT, status } = {} }) =>
    status === undefined ? code !== OWN_FAULT : Number(status) < 500,
  );
