import type { TypedDocumentNode } from '@apollo/client/core';
import { getBFFBaseURL } from './bffBaseUrl';
import { nameOf, textOf } from './gql';
import { publicHeaders } from './links/authLink';
import { correlationId } from './links/headers';
import { keepRecentsFresh } from './links/recentsUpdaterLink';
import { TIMEOUT } from './links/timeoutLink';

/**
 * Sends a public query without the GraphQL client, which takes longer to load than the answer takes to arrive. Only
 * for the first screen in a browser.
 */
export const askDirectly = async <Data extends object, Variables>(
  document: TypedDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
): Promise<Data> => {
  const operationName = nameOf(document);
  const response = await fetch(`${getBFFBaseURL()}/graphql`, {
    method: 'POST',
    headers: { 'content-type': 'application/json', 'x-correlation-id': correlationId, ...publicHeaders() },
    body: JSON.stringify({ operationName, variables, query: textOf(document) }),
    signal: AbortSignal.timeout(TIMEOUT),
  });
  const { data, errors } = await response.json();
  if (!data || errors) throw new Error(`${operationName} was refused`);
  keepRecentsFresh(operationName, data);
  return data;
};
