import { ApolloLink, Observable, type FetchResult } from '@apollo/client/core';

/** How often a boarding was sent or answered. */
let turns = 0;

/** An answer that was overtaken by a boarding tells of the time before it: then the question is asked again. */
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
