import { useFavoriteLine } from '@/profile/useFavoriteLine';
import { HeaderFavoriteIcon } from '@/shared/HeaderFavoriteIcon';

interface Props {
  lineGroupId: string;
  /** Absent while the line loads. */
  numberPublic?: string | null;
}

/** Makes the line of the screen a favorite in both directions, or ends that. */
const LineFavoriteButton = ({ lineGroupId, numberPublic }: Props) => {
  const { isFavorite, loading, onFavoritePress } = useFavoriteLine(lineGroupId);
  return (
    <HeaderFavoriteIcon
      isFavorited={isFavorite}
      isFavoriteLoading={loading}
      onPress={() => void onFavoritePress('PRESS_FAVORITE_LINE_SCREEN', numberPublic ?? 'invalid')}
    />
  );
};

/** For the header, which lies outside the screen. */
export const headerFavoriteButton = (lineGroupId: string, numberPublic?: string | null) => () => (
  <LineFavoriteButton lineGroupId={lineGroupId} numberPublic={numberPublic} />
);
