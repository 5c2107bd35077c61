import type { Stop } from '@/backend/graphqlOperations';
import { useFavoriteStop } from '@/profile/useFavoriteStop';
import { HeaderFavoriteIcon } from '@/shared/HeaderFavoriteIcon';

interface Props {
  stopId: string;
  stop?: Stop | null;
}

const StopFavoriteButton = ({ stopId, stop }: Props) => {
  const { isFavorite, loading, onFavoritePress } = useFavoriteStop(stopId);
  return (
    <HeaderFavoriteIcon
      isFavorited={isFavorite}
      isFavoriteLoading={loading}
      onPress={() => void onFavoritePress(stop, 'PRESS_FAVORITE_STOP_SCREEN')}
    />
  );
};

/** The header is rendered outside the screen, so the button reads the favorite itself. */
export const headerFavoriteButton = (stopId: string, stop?: Stop | null) => () => (
  <StopFavoriteButton stopId={stopId} stop={stop} />
);
