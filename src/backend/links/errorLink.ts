import { onError } from '@apollo/client/link/error';
import { createLogger } from '@/utils/logger';
import { dependencies } from '../dependencies';
import { startLogout } from './startLogout';

const logger = createLogger('apollo');

/**
 * Signs out when the server rejects the current token. A caller that checks whether the account still exists sets
 * `isRefusalExpected` and handles the error itself.
 */
export const errorLink = onError(({ graphQLErrors = [], networkError, operation }) => {
  const { headers, isRefusalExpected } = operation.getContext();
  const sentToken: string | undefined = isRefusalExpected ? undefined : headers?.Authorization;
  for (const entry of graphQLErrors) {
    const { code, status } = entry.extensions ?? {};
    logger.debug('[GraphQL error]:', operation.operationName, code, status);
    if (!sentToken || sentToken !== dependencies().getAccessToken()) continue;
    if (status === 401) startLogout('APOLLO_ERROR_401', entry);
    if (status === 403) startLogout('APOLLO_ERROR_403', entry);
  }
  if (networkError) logger.debug('[Network error]:', operation.operationName, networkError.name);
});
