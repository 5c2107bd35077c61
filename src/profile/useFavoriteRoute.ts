import { isLoggedIn } from '@/account/keychain';
import { useLogin } from '@/account/useLogin';
import {
  AddFavoriteRouteDocument,
  RemoveFavoriteRouteDocument,
  type FavoriteRouteFragmentFragment,
  type RouteInput,
} from '@/backend/graphqlOperations';
import { logEvent } from '@/telemetry/analytics';
import { createLogger } from '@/utils/logger';
import { useFavoriteChange } from './favorite/useFavoriteChange';
import { useProfile } from './useProfile';

const logger = createLogger('favorites');

export const useAddFavoriteRoute = () => useFavoriteChange(AddFavoriteRouteDocument);
export const useRemoveFavoriteRoute = () => useFavoriteChange(RemoveFavoriteRouteDocument);

/** Only the two places are compared, not the options. The current location counts as one place. */
const leadsAlike = (favorite: FavoriteRouteFragmentFragment, route: RouteInput) =>
  (['departure', 'arrival'] as const).every(end => {
    const place = favorite[end]?.coordinate;
    const { lt, ln } = route[end].coordinate;
    return place?.lt === lt && place.ln === ln;
  });

/** Whether the route is a favorite, and the press that changes it, after a login if necessary. */
export const useFavoriteRoute = (route: RouteInput) => {
  const { data } = useProfile();
  const favorite = data?.profile?.routes?.find(other => leadsAlike(other, route));
  const { login } = useLogin();
  const [addRoute, adding] = useAddFavoriteRoute();
  const [removeRoute, removing] = useRemoveFavoriteRoute();

  const onFavoritePress = async () => {
    try {
      if (!isLoggedIn()) await login();
      if (!isLoggedIn()) return;
      // As it was at the press: when the press led to a login, the favorite is added.
      if (favorite) {
        await removeRoute({ id: favorite.id });
        return;
      }
      void logEvent('PRESS_ROUTE_DETAILS_ADD_FAVORITE');
      await addRoute({ input: route });
    } catch (error) {
      logger.warn('The favorite route could not be changed', error);
    }
  };

  return { isFavorite: !!favorite, loading: adding.loading || removing.loading, onFavoritePress };
};
