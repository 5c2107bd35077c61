import { ApolloLink, Observable } from '@apollo/client/core';
import { isMutationOperation } from '@apollo/client/utilities';
import { AuthenticatedOperationError } from '../authErrors';
import { usesLogin } from './operationLists';

const running = new Set<() => void>();

/**
 * Ends all running requests with a login at a sign-out. Otherwise their answers would be saved for the next account, and
 * its questions would join those that are the same. Queries that need no login are sent again without it.
 */
export const dropRunningRequests = () => {
  for (const drop of running) drop();
};

export const runningLink = new ApolloLink(
  (operation, forward) =>
    new Observable(observer => {
      const { operationName, query } = operation;
      const { headers } = operation.getContext();
      const send = () => forward(operation).subscribe(observer);
      let request = send();
      const drop = () => {
        const isSentWithLogin = Boolean(operation.getContext().headers?.Authorization);
        if (!isSentWithLogin && !usesLogin(operationName, true)) return;
        request.unsubscribe();
        if (isMutationOperation(query) || usesLogin(operationName, false)) {
          observer.error(new AuthenticatedOperationError('Store reset while query was in flight'));
          return;
        }
        // The tokens are read a moment later, when they are gone.
        operation.setContext({ headers });
        request = send();
      };
      running.add(drop);
      return () => {
        running.delete(drop);
        request.unsubscribe();
      };
    }),
);
