import { ApolloError } from '@apollo/client/errors';

/** There was no answer, so the request may or may not have arrived. */
export const isNetworkError = (error: unknown) => error instanceof ApolloError && Boolean(error.networkError);
