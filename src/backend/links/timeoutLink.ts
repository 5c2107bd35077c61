import { ApolloLink, Observable } from '@apollo/client/core';

export const TIMEOUT = 20_000;

class TimeoutError extends Error {
  override name = 'TimeoutError';
}

export const timeoutLink = new ApolloLink(
  (operation, forward) =>
    new Observable(observer => {
      const timer = setTimeout(
        () => observer.error(new TimeoutError(`timeout of ${TIMEOUT}ms exceeded`)),
        TIMEOUT,
      );
      const request = forward(operation).subscribe({
        next: answer => {
          clearTimeout(timer);
          observer.next(answer);
        },
        error: error => {
          clearTimeout(timer);
          observer.error(error);
        },
        complete: () => observer.complete(),
      });
      return () => {
        clearTimeout(timer);
        request.unsubscribe();
      };
    }),
);
