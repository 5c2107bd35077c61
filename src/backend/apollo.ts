import { ApolloClient, from, type NormalizedCacheObject } from '@apollo/client/core';
import { HttpLink } from '@apollo/client/link/http';
import { getBFFBaseURL } from './bffBaseUrl';
import { openSavedCache } from './cache/savedCache';
import { authLink } from './links/authLink';
import { errorLink } from './links/errorLink';
import { correlationId } from './links/headers';
import { recentsUpdaterLink } from './links/recentsUpdaterLink';
import { requestLogger } from './links/requestLogger';
import { runningLink } from './links/runningLink';
import { timeoutLink } from './links/timeoutLink';
import { travelStateLink } from './links/travelStateLink';
import { fetchWithTime } from './serverClock';

export { publicHeaders } from './links/authLink';
export { getExtraHeaders, updateAirshipChannelId } from './links/headers';
export { dropRunningRequests } from './links/runningLink';

let client: ApolloClient<NormalizedCacheObject> | undefined;
let cache: Awaited<ReturnType<typeof openSavedCache>> | undefined;

export const initApollo = async () => {
  cache = await openSavedCache();
  const httpLink = new HttpLink({
    uri: () => `${getBFFBaseURL()}/graphql`,
    headers: { 'x-correlation-id': correlationId },
    fetch: fetchWithTime,
  });
  client = new ApolloClient({
    cache,
    link: from([
      runningLink,
      requestLogger,
      recentsUpdaterLink,
      travelStateLink,
      errorLink,
      authLink,
      timeoutLink,
      httpLink,
    ]),
  });
};

/** The cast is safe: the client is created before the first render. */
export const getApolloClient = () => client as ApolloClient<NormalizedCacheObject>;

/** Clears the cache and repeats the active queries. The client's own `resetStore` would also end all running requests. */
export const forgetAnswers = async () => {
  await client?.cache.reset();
  await client?.reFetchObservableQueries();
};

/** Clears the cache without repeating the active queries. */
export const resetAppolloClient = async () => {
  await client?.clearStore();
};

/** From now on answers are only cached in memory, not saved for use offline. */
export const stopSavingAnswers = () => cache?.stopSaving();
