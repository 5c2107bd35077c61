import { useLoggedIn } from '@/account/keychain';
import { useSubscriptionsByCardQuery, useTravelStateQuery } from '@/backend/graphqlOperations';
import { useProfile } from '@/profile/useProfile';
import { useLatestCallback } from '@/shared/useLatestCallback';
import { isFeatureEnabled } from '@/store/featureToggles';
import { useAppSelector } from '@/store/hooks';
import { useCardsVariables } from '../useCardLists';
import { tabStage } from './tabStage';

/** The cards as they are known at once, then as the company says. */
export const useCards = () => {
  const isLoggedIn = useLoggedIn();
  const isDigitalTravelOn = useAppSelector(isFeatureEnabled('digital_travel'));
  const list = useSubscriptionsByCardQuery({
    variables: useCardsVariables(),
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
    skip: !isLoggedIn,
  });
  const hasTravelState = isLoggedIn && isDigitalTravelOn;
  const travelState = useTravelStateQuery({ fetchPolicy: 'cache-and-network', skip: !hasTravelState });
  const profile = useProfile();
  const cards = list.data?.subscriptionsByCard;

  const stage = tabStage({
    isLoggedIn,
    // The profile, too: whose address is confirmed must not be asked to confirm it meanwhile.
    isFirstLoad: [list, travelState, profile].some(({ loading, data }) => loading && !data),
    isEmailVerified: Boolean(profile.data?.profile?.emailVerified),
    cardCount: cards?.length,
    hasFailed: Boolean(list.error),
  });
  /** Failures show by themselves, or leave what is known. */
  const refreshTravelState = useLatestCallback(async () => {
    if (hasTravelState) await travelState.refetch().catch(() => undefined);
  });
  const refreshCards = useLatestCallback(async () => {
    if (isLoggedIn) await list.refetch().catch(() => undefined);
  });
  const refresh = useLatestCallback(async () => {
    void refreshTravelState();
    await refreshCards();
  });
  return { stage, cards: cards ?? [], travelState, refresh, refreshCards, refreshTravelState };
};
