import { useLoggedIn } from '@/account/keychain';
import { useProfileResultQuery, type ProfileResultQueryHookResult } from '@/backend/graphqlOperations';

interface Options {
  /** By default the cache is read first, then the server. */
  fetchPolicy?: 'cache-only' | 'network-only';
}

/** The account with all favorites. Empty while signed out, even if the cache has data. */
export const useProfile = ({ fetchPolicy }: Options = {}): ProfileResultQueryHookResult =>
  useProfileResultQuery({ skip: !useLoggedIn(), notifyOnNetworkStatusChange: true, fetchPolicy });
