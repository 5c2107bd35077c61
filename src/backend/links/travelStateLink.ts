import { ApolloLink, Observable, type FetchResult } from '@apollo/client/core';

/** Counts the boardings that were sent or answered. */
let turns = 0;

/**
 * When a boarding happens while the travel state is being fetched, the answer may be outdated: the state is fetched
 * again.
 */
export const travelStateLink = new ApolloLink((operation, forward) => {
  if (operation.operationName === 'RegisterBoardingEvent') {
    turns += 1;
    return forward(operation).map(answer => {
      turns += 1;
      return answer;
    });
  }
  if (operation.operationName !== 'TravelState') return forward(operation);
  const ask = (): Observable<FetchResult> => {
    const turn = turns;
    return forward(operation).flatMap(answer => (turn === turns ? Observable.of(answer) : ask()));
  };
  return ask();
});
