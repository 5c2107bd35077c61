import type { Stop } from '@/backend/graphqlOperations';
import { useFavoriteStop } from '@/profile/useFavoriteStop';
import { HeaderFavoriteIcon } from '@/shared/HeaderFavoriteIcon';

interface Props {
  stopId: string;
  stop?: Stop | null;
}

/** Makes the stop of the screen a favorite, or ends that. */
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

/** For the header, which lies outside the screen. */
export const headerFavoriteButton = (stopId: string, stop?: Stop | null) => () => (
  <StopFavoriteButton stopId={stopId} stop={stop} />
);
