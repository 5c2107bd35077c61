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

export const useAddFavoriteRoute = () => useFavoriteChange<RouteInput>(AddFavoriteRouteDocument, 'input');
export const useRemoveFavoriteRoute = () => useFavoriteChange(RemoveFavoriteRouteDocument);

/** The places alone count, not the options. Wherever the traveller is, is one place, too. */
const leadsAlike = (favorite: FavoriteRouteFragmentFragment, route: RouteInput) =>
  (['departure', 'arrival'] as const).every(end => {
    const place = favorite[end]?.coordinate;
    const { lt, ln } = route[end].coordinate;
    return place?.lt === lt && place.ln === ln;
  });

/** Whether the way between two places is a favorite, and the press that changes it, after a login where one is needed. */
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
      // Who signs in for it wants a favorite: what was seen at the press counts, not what the account holds.
      if (favorite) {
        await removeRoute(favorite.id);
        return;
      }
      void logEvent('PRESS_ROUTE_DETAILS_ADD_FAVORITE');
      await addRoute(route);
    } catch (error) {
      logger.warn('The favorite route could not be changed', error);
    }
  };

  return { isFavorite: !!favorite, loading: adding.loading || removing.loading, onFavoritePress };
};
