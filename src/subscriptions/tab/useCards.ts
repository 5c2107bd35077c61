import { useLoggedIn } from '@/account/keychain';
import { useSubscriptionsByCardQuery } from '@/backend/graphqlOperations';
import { useProfile } from '@/profile/useProfile';
import { useTravelState } from '@/profile/useTravelState';
import { useLatestCallback } from '@/shared/useLatestCallback';
import { isFeatureEnabled } from '@/store/featureToggles';
import { useAppSelector } from '@/store/hooks';
import { useCardsVariables } from '../useCardLists';
import { tabStage } from './tabStage';

/** The cards from the cache, then from the server. */
export const useCards = () => {
  const isLoggedIn = useLoggedIn();
  const isDigitalTravelOn = useAppSelector(isFeatureEnabled('digital_travel'));
  const list = useSubscriptionsByCardQuery({
    variables: useCardsVariables(),
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
    skip: !isLoggedIn,
  });
  const travelState = useTravelState({ skip: !isDigitalTravelOn });
  const profile = useProfile();
  const cards = list.data?.subscriptionsByCard;

  const stage = tabStage({
    isLoggedIn,
    // Including the profile: else travellers with a confirmed e-mail address would briefly be asked to confirm it.
    isFirstLoad: [list, travelState, profile].some(({ loading, data }) => loading && !data),
    isEmailVerified: Boolean(profile.data?.profile?.emailVerified),
    cardCount: cards?.length,
    hasFailed: Boolean(list.error),
  });
  /** Errors are ignored: the cards from before stay. */
  const refreshCards = useLatestCallback(async () => {
    if (isLoggedIn) await list.refetch().catch(() => undefined);
  });
  const refresh = useLatestCallback(async () => {
    if (isLoggedIn && isDigitalTravelOn) travelState.refetch().catch(() => undefined);
    await refreshCards();
  });
  return { stage, cards: cards ?? [], travelState, refresh, refreshCards };
};
