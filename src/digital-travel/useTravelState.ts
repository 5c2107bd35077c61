import { useLoggedIn } from '@/account/keychain';
import { useTravelStateQuery } from '@/backend/graphqlOperations';
import { useLatestCallback } from '@/shared/useLatestCallback';
import { useRetryOnReconnect } from '@/shared/useRetryOnReconnect';
import { useReturnFromBackgroundOrFocus } from '@/shared/useReturnFromBackgroundOrFocus';

/**
 * The current boarding: first from the cache, then from the server. Only the server ends a boarding, so it is
 * refetched each time the screen becomes visible or the phone is online again. Undefined without a login.
 */
export const useTravelState = ({ skip = false, pollInterval = 0 } = {}) => {
  const isSkipped = !useLoggedIn() || skip;
  const travelState = useTravelStateQuery({
    fetchPolicy: 'cache-and-network',
    skip: isSkipped,
    pollInterval,
  });
  const refresh = useLatestCallback(() => {
    if (!isSkipped) travelState.refetch().catch(() => undefined);
  });
  useReturnFromBackgroundOrFocus(refresh);
  useRetryOnReconnect(refresh);
  return travelState;
};
