import { ApolloError } from '@apollo/client/errors';

/** Nothing came back, so nobody knows whether the request arrived. */
export const isNetworkError = (error: unknown) => error instanceof ApolloError && Boolean(error.networkError);
