import { useLoggedIn } from '@/account/keychain';
import { useProfileResultQuery, type ProfileResultQueryHookResult } from '@/backend/graphqlOperations';

interface Options {
  /** "cache-only" never sends a request; without a policy the cache is asked first, then the server. */
  fetchPolicy?: 'cache-only' | 'network-only';
}

/** The traveller's account with all favorites. While signed out there is none, whatever the cache may hold. */
export const useProfile = ({ fetchPolicy }: Options = {}): ProfileResultQueryHookResult =>
  useProfileResultQuery({ skip: !useLoggedIn(), notifyOnNetworkStatusChange: true, fetchPolicy });
