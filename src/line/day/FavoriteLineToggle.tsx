import { useFavoriteLine } from '@/favorites/useFavoriteLine';
import { HeaderFavoriteIcon } from '@/shared/HeaderFavoriteIcon';

interface Props {
  lineGroupId: string;
  /** Absent while the line loads. */
  numberPublic?: string | null;
}

export const FavoriteLineToggle = ({ lineGroupId, numberPublic }: Props) => {
  const { isFavorite, loading, onFavoritePress } = useFavoriteLine(lineGroupId);
  return (
    <HeaderFavoriteIcon
      isFavorited={isFavorite}
      isFavoriteLoading={loading}
      onPress={() => void onFavoritePress('PRESS_FAVORITE_LINE_SCREEN', numberPublic ?? 'invalid')}
    />
  );
};
