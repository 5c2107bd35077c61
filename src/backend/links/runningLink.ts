import { ApolloLink, Observable } from '@apollo/client/core';

const running = new Set<() => void>();

/**
 * Ends all running requests at a sign-out. Otherwise their answers would be saved for the next account, and its
 * questions would join those that are the same.
 */
export const dropRunningRequests = () => {
  for (const end of running) end();
};

export const runningLink = new ApolloLink(
  (operation, forward) =>
    new Observable(observer => {
      const end = () => observer.error(new Error('Store reset while query was in flight'));
      running.add(end);
      const request = forward(operation).subscribe(observer);
      return () => {
        running.delete(end);
        request.unsubscribe();
      };
    }),
);
