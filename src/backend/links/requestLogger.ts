import { ApolloLink } from '@apollo/client/core';
import { createLogger } from '@/utils/logger';

const logger = createLogger('apollo');

/** Logs only name and duration: variables and answers contain personal data. */
export const requestLogger = new ApolloLink((operation, forward) => {
  const start = Date.now();
  return forward(operation).map(answer => {
    const outcome = answer.errors?.length ? 'refused' : 'answered';
    logger.debug(operation.operationName, outcome, `after ${Date.now() - start} ms`);
    return answer;
  });
});
