import { ScrollView } from 'react-native';
import { useLoggedIn } from '@/account/keychain';
import { useLogin } from '@/account/useLogin';
import { useNavigate } from '@/navigation/navigation';
import { useProfile } from '@/profile/useProfile';
import { Button } from '@/shared/Button';
import { FavoritesErrorState } from '@/shared/FavoritesErrorState';
import { ListMessage } from '@/shared/ListMessage';
import { Add } from '@/shared/moreIcons';
import { columnWith } from '@/shared/styleUtil';
import { t } from '@/utils/translate';
import { FavoriteLocationCard } from './FavoriteLocationCard';
import { FavoriteRouteCard } from './FavoriteRouteCard';
import { useRefetchOnLogin } from './lists/useRefetchOnLogin';
import { addFavorite } from './lists/addFavorite';
import { times } from './lists/times';
import { FavoriteLocationSkeleton } from './skeletons';

const content = { ...columnWith(24), gap: 12, paddingTop: 20, paddingBottom: 30, paddingHorizontal: 24 };

const placeholders = times(3, <FavoriteLocationSkeleton />);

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

/** Favorite places and routes below the planner's fields; a press fills them in. */
export const RouteplannerFavorites = () => {
  const navigate = useNavigate();
  const isLoggedIn = useLoggedIn();
  const { data, error, refetch } = useProfile();
  useRefetchOnLogin(() => refetch().catch(() => undefined));

  const { locations, routes } = data?.profile ?? {};
  if (!isLoggedIn) {
    return (
      <ScrollView contentContainerStyle={content}>
        <SignedOut />
      </ScrollView>
    );
  }
  return (
    <ScrollView contentContainerStyle={content}>
      {!data && !error && placeholders}
      {!data && error && (
        <FavoritesErrorState
          text={t('widget_favorite_locations_error_description')}
          buttonText={t('try_again')}
          onPress={() => void refetch().catch(() => undefined)}
          bottomMargin={0}
        />
      )}
      {data && !locations?.length && !routes?.length && (
        <ListMessage message={t('routeplanner_favorites_empty')} />
      )}
      {locations?.map(place => (
        <FavoriteLocationCard key={place.id} showPencil showFavoriteState location={place} bottomMargin={0} />
      ))}
      {routes?.map(route => (
        <FavoriteRouteCard key={route.id} showPencil route={route} bottomMargin={0} />
      ))}
      <Button
        type="secondary"
        text={t('add_favorite_button')}
        icon={<Add large style={{ marginRight: 4 }} />}
        accessibilityHint={t('acc_hint_click_to_add_routeplanner_favorite')}
        onPress={() => addFavorite.location(navigate)}
      />
    </ScrollView>
  );
};
