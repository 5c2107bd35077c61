import { ApolloLink, Observable } from '@apollo/client/core';

const running = new Set<() => void>();
let drops = 0;

/**
 * Ends all running requests at a sign-out. Otherwise their answers would be saved for the next account, and its
 * questions would join those that are the same.
 */
export const dropRunningRequests = () => {
  drops += 1;
  for (const end of running) end();
};

/** How often running requests were ended. */
export const countDrops = () => drops;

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
