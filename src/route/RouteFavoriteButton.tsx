import { useFavoriteRoute } from '@/profile/useFavoriteRoute';
import { HeaderFavoriteIcon } from '@/shared/HeaderFavoriteIcon';
import type { RouteInput } from './types';

/** Makes the journey between two places a favorite, or ends that. */
const RouteFavoriteButton = ({ routeInput }: { routeInput: RouteInput }) => {
  const { isFavorite, loading, onFavoritePress } = useFavoriteRoute(routeInput);
  return (
    <HeaderFavoriteIcon
      isFavorited={isFavorite}
      isFavoriteLoading={loading}
      onPress={() => void onFavoritePress()}
    />
  );
};

/** For the header, which lies outside the screen. */
export const headerFavoriteButton = (routeInput: RouteInput) => () => (
  <RouteFavoriteButton routeInput={routeInput} />
);
