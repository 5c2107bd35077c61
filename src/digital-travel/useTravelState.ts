import { useLoggedIn } from '@/account/keychain';
import { useTravelStateQuery } from '@/backend/graphqlOperations';
import { useReturnFromBackgroundOrFocus } from '@/shared/useReturnFromBackgroundOrFocus';

/**
 * The current boarding: first from the cache, then from the server. Only the server ends a boarding, so it is
 * refetched each time the screen becomes visible. Undefined without a login.
 */
export const useTravelState = ({ skip = false } = {}) => {
  const isSkipped = !useLoggedIn() || skip;
  const travelState = useTravelStateQuery({ fetchPolicy: 'cache-and-network', skip: isSkipped });
  useReturnFromBackgroundOrFocus(() => {
    if (!isSkipped) travelState.refetch().catch(() => undefined);
  });
  return travelState;
};
