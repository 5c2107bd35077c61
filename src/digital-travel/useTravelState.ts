import { useLoggedIn } from '@/account/keychain';
import { useTravelStateQuery } from '@/backend/graphqlOperations';
import { useReturnFromBackgroundOrFocus } from '@/shared/useReturnFromBackgroundOrFocus';

/**
 * Whether the traveller is on board: as it is known at once, then as the company says. It alone ends a boarding, so
 * whoever comes back to the screen asks again. Nobody without an account has a state.
 */
export const useTravelState = ({ skip = false } = {}) => {
  const isSkipped = !useLoggedIn() || skip;
  const travelState = useTravelStateQuery({ fetchPolicy: 'cache-and-network', skip: isSkipped });
  useReturnFromBackgroundOrFocus(() => {
    if (!isSkipped) travelState.refetch().catch(() => undefined);
  });
  return travelState;
};
