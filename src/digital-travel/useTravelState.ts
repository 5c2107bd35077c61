import { useLoggedIn } from '@/account/keychain';
import { useTravelStateQuery } from '@/backend/graphqlOperations';

/** Whether the traveller is on board: as it is known at once, then as the company says. Nobody else has a state. */
export const useTravelState = ({ skip = false } = {}) =>
  useTravelStateQuery({ fetchPolicy: 'cache-and-network', skip: !useLoggedIn() || skip });
