import { useFavoriteRoute } from '@/profile/useFavoriteRoute';
import { HeaderFavoriteIcon } from '@/shared/HeaderFavoriteIcon';
import type { RouteInput } from './types';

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

/** The header is rendered outside the screen, so the button reads the favorite itself. */
export const headerFavoriteButton = (routeInput: RouteInput) => () => (
  <RouteFavoriteButton routeInput={routeInput} />
);
