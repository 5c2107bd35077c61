import { useLoggedIn } from '@/account/keychain';
import { useSubscriptionsByCardQuery, useTravelStateQuery } from '@/backend/graphqlOperations';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { useProfile } from '@/profile/useProfile';
import { isFeatureEnabled } from '@/store/featureToggles';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';
import { useCardsVariables } from './useCardLists';

interface Given {
  onActivate: () => void;
  onDeactivate: () => void;
}

/** The options for cards in the tab's menu, from cached data. */
export const useCardOptions = ({ onActivate, onDeactivate }: Given) => {
  const navigate = useNavigate();
  const isLoggedIn = useLoggedIn();
  const isDigitalTravelOn = useAppSelector(isFeatureEnabled('digital_travel'));
  const tab = useAppSelector(preferencesSelectors.getCurrentProductsTab);
  const isEmailVerified = useProfile({ fetchPolicy: 'cache-only' }).data?.profile?.emailVerified;
  const cached = { fetchPolicy: 'cache-only', skip: !isLoggedIn } as const;
  const cards = useSubscriptionsByCardQuery({ ...cached, variables: useCardsVariables() });
  const travelState = useTravelStateQuery(cached).data?.travelState;

  const hasCards = tab === 'pivex' && Boolean(cards.data?.subscriptionsByCard?.length);
  const isKnown = isDigitalTravelOn && hasCards && Boolean(travelState);
  const isLinked = Boolean(travelState?.linkedPivexCardNumber);
  const canActivate = isKnown && !isLinked;
  const canDeactivate = isKnown && isLinked && !travelState?.isTravelling;

  const activate = () => {
    void logEvent('PRESS_3DOTS_ACTIVATE_DIGITAL_TRAVEL');
    onActivate();
  };
  const deactivate = () => {
    void logEvent('PRESS_3DOTS_DEACTIVATE_DIGITAL_TRAVEL');
    onDeactivate();
  };
  const options = [
    {
      isOffered: isLoggedIn && isEmailVerified,
      text: t('subscriptions_overview_no_subscriptions_button'),
      choose: () => navigate(Screens.LINK_SUBSCRIPTION_INFO),
    },
    { isOffered: canActivate, text: t('products_options_activate_digital_travel'), choose: activate },
    { isOffered: canDeactivate, text: t('products_options_deactivate_digital_travel'), choose: deactivate },
  ].filter(({ isOffered }) => isOffered);
  return { options, canActivate };
};
