import { ApolloClient, from, type NormalizedCacheObject } from '@apollo/client/core';
import { HttpLink } from '@apollo/client/link/http';
import { getBFFBaseURL } from './bffBaseUrl';
import { openSavedCache } from './cache/savedCache';
import { authLink } from './links/authLink';
import { errorLink } from './links/errorLink';
import { correlationId } from './links/headers';
import { recentsUpdaterLink } from './links/recentsUpdaterLink';
import { requestLogger } from './links/requestLogger';
import { timeoutLink } from './links/timeoutLink';
import { travelStateLink } from './links/travelStateLink';

export { getExtraHeaders, updateAirshipChannelId } from './links/headers';

let client: ApolloClient<NormalizedCacheObject> | undefined;
let cache: Awaited<ReturnType<typeof openSavedCache>> | undefined;

export const initApollo = async () => {
  cache = await openSavedCache();
  const httpLink = new HttpLink({
    uri: () => `${getBFFBaseURL()}/graphql`,
    headers: { 'x-correlation-id': correlationId },
  });
  client = new ApolloClient({
    cache,
    link: from([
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

/** The one client. Nothing is drawn before the start-up has made it, so screens need not ask whether it is there. */
export const getApolloClient = () => client as ApolloClient<NormalizedCacheObject>;

/** Empties the cache; queries on screen are not run again. */
export const resetAppolloClient = async () => {
  await client?.clearStore();
};

/** What is held from now on goes with this page, and stays out of what others keep for use offline. */
export const stopSavingAnswers = () => cache?.stopSaving();
