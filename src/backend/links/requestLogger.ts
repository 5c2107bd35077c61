import { ApolloLink } from '@apollo/client/core';
import { createLogger } from '@/utils/logger';

const logger = createLogger('apollo');

/** The name and the time only: variables and answers are the traveller's own. */
export const requestLogger = new ApolloLink((operation, forward) => {
  const start = Date.now();
  return forward(operation).map(answer => {
    const outcome = answer.errors?.length ? 'refused' : 'answered';
    logger.debug(operation.operationName, outcome, `after ${Date.now() - start} ms`);
    return answer;
  });
});
