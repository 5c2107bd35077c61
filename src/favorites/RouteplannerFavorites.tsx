import { useEffect, useEffectEvent } from 'react';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { useLoggedIn } from '@/account/keychain';
import { useLogin } from '@/account/useLogin';
import type { FavoriteRouteFragmentFragment } from '@/backend/graphqlOperations';
import { useProfile } from '@/marks/useProfile';
import { useNavigate } from '@/navigation/navigation';
import { Screens, Stacks } from '@/navigation/routeNames';
import { JourneyCard, journeyWords } from '@/route/JourneyCard';
import { ListMessage } from '@/route/ListMessage';
import {
  mapFavLocationToRouteplannerLocationItemData,
  mapRouteArrivalToRouteplannerLocationItemData,
  mapRouteDepartureToRouteplannerLocationItemData,
} from '@/route/routeplannerMappers';
import { RouteplannerLocationItem } from '@/route/RouteplannerLocationItem';
import type { RouteplannerLocationItemData } from '@/route/types';
import { Button } from '@/shared/Button';
import { Add } from '@/shared/moreIcons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { column } from '@/shared/styleUtil';
import { t } from '@/utils/translate';

const Card = styled(SafeTouchable)`
  padding: 16px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.card.background};
`;

const content = { ...column, gap: 12, paddingTop: 20, paddingBottom: 30, paddingHorizontal: 24 };

const nameOf = ({ isCurrentLocation, title }: RouteplannerLocationItemData) =>
  isCurrentLocation ? t('current_location') : title;

const journeyOf = (route: FavoriteRouteFragmentFragment) => ({
  departure: nameOf(mapRouteDepartureToRouteplannerLocationItemData(route)),
  arrival: nameOf(mapRouteArrivalToRouteplannerLocationItemData(route)),
  transports: route.transports ?? [],
});

const SignedOut = () => {
  const { login } = useLogin();
  return (
    <ListMessage
      message={t('routeplanner_favorites_sign_in')}
      buttonTitle={t('routeplanner_favorites_sign_in_button')}
      onButtonPressed={() => void login({ isSignup: false })}
      secondaryButtonTitle={t('routeplanner_favorites_create_account_button')}
      onSecondaryButtonPressed={() => void login({ isSignup: true })}
    />
  );
};

/** The favorite places and routes under the planner's fields; a press fills them. */
export const RouteplannerFavorites = () => {
  const navigate = useNavigate();
  const isLoggedIn = useLoggedIn();
  const { data, refetch } = useProfile();
  const renew = useEffectEvent(() => isLoggedIn && void refetch().catch(() => undefined));
  useEffect(() => void renew(), []);

  const { locations, routes } = data?.profile ?? {};
  const plan = (wish: { idOfFavLocation: string } | { idOfFavRoute: string }) =>
    navigate(Stacks.ROUTEPLANNER, { screen: Screens.ROUTEPLANNER, params: wish });

  if (!isLoggedIn) {
    return (
      <ScrollView contentContainerStyle={content}>
        <SignedOut />
      </ScrollView>
    );
  }
  return (
    <ScrollView contentContainerStyle={content}>
      {!locations?.length && !routes?.length && <ListMessage message={t('routeplanner_favorites_empty')} />}
      {locations?.map(place => (
        <RouteplannerLocationItem
          key={place.id}
          data={mapFavLocationToRouteplannerLocationItemData(place)}
          marginHorizontal={0}
          onPress={() => plan({ idOfFavLocation: place.id })}
        />
      ))}
      {routes?.map(route => (
        <Card
          key={route.id}
          accessibilityRole="button"
          {...journeyWords(journeyOf(route))}
          onPress={() => plan({ idOfFavRoute: route.id })}
        >
          <JourneyCard {...journeyOf(route)} />
        </Card>
      ))}
      <Button
        type="secondary"
        text={t('add_favorite_button')}
        icon={<Add large style={{ marginRight: 4 }} />}
        accessibilityHint={t('acc_hint_click_to_add_routeplanner_favorite')}
        onPress={() =>
          navigate(Stacks.FAVORITE_LOCATION_FORM, {
            screen: Screens.FAVORITE_LOCATION_FORM,
            params: { mode: 'add' },
          })
        }
      />
    </ScrollView>
  );
};
