import { useLoggedIn } from '@/account/keychain';
import { useSubscriptionsByCardQuery } from '@/backend/graphqlOperations';
import { useNavigate } from '@/navigation/navigation';
import { Screens, Stacks } from '@/navigation/routeNames';
import { useProfile } from '@/profile/useProfile';
import { useTravelState } from '@/profile/useTravelState';
import { VerifyEmailCard } from '@/profile/VerifyEmailCard';
import { FavoritesErrorState } from '@/shared/FavoritesErrorState';
import { useHomeScreenRefresh } from '@/shared/HomeScreenContext';
import { Text } from '@/shared/Text';
import { WidgetStyles } from '@/shared/WidgetStyles';
import { isFeatureEnabled } from '@/store/featureToggles';
import { useAppSelector } from '@/store/hooks';
import { t } from '@/utils/translate';
import { DigitalTravel } from './DigitalTravel';
import { BoardingSkeleton } from './BoardingSkeleton';
import { boardingStep } from './widget/boardingStep';
import { DigitalTravelEmpty } from './widget/DigitalTravelEmpty';

const { Container, TitleBar } = WidgetStyles;

/**
 * The widget on the home screen: shows the next step that is needed for digital boarding, later the boarding itself.
 */
export const DigitalTravelWidget = () => {
  const navigate = useNavigate();
  const isLoggedIn = useLoggedIn();
  const isOn = useAppSelector(isFeatureEnabled('digital_travel'));
  const profile = useProfile().data?.profile;
  const cards = useSubscriptionsByCardQuery({
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
    skip: !isLoggedIn,
  });
  const travelState = useTravelState({ skip: !isOn });

  const refresh = () => {
    if (isLoggedIn) void Promise.allSettled([cards.refetch(), isOn && travelState.refetch()]);
  };
  useHomeScreenRefresh(refresh);

  const body = boardingStep({
    isEmailVerified: profile ? Boolean(profile.emailVerified) : undefined,
    cards: { ...cards, data: cards.data?.subscriptionsByCard },
    travelState: { ...travelState, data: travelState.data?.travelState },
  });
  const open = (screen: typeof Screens.LINK_SUBSCRIPTION_INFO | typeof Screens.SELECT_PIVEX_CARD) => () =>
    navigate(Stacks.PRODUCTS, { screen });

  return (
    <Container>
      <TitleBar>
        <Text XL medium accessibilityRole="header">
          {t('digital_travel_widget_name')}
        </Text>
      </TitleBar>
      {body === 'verify' && <VerifyEmailCard mode="widget" />}
      {body === 'loading' && <BoardingSkeleton />}
      {body === 'link' && (
        <DigitalTravelEmpty
          message={t('widget_digital_travel_not_linked_description')}
          buttonTitle={t('widget_digital_travel_not_linked_button')}
          onPress={open(Screens.LINK_SUBSCRIPTION_INFO)}
        />
      )}
      {body === 'error' && (
        <FavoritesErrorState text={t('widget_digital_travel_error_description')} onPress={refresh} />
      )}
      {body === 'checkIn' && <DigitalTravel showAsWidget travelState={travelState} />}
      {body === 'activate' && (
        <DigitalTravelEmpty
          message={t('widget_digital_travel_not_activated_description')}
          buttonTitle={t('widget_digital_travel_not_activated_button')}
          onPress={open(Screens.SELECT_PIVEX_CARD)}
        />
      )}
    </Container>
  );
};
