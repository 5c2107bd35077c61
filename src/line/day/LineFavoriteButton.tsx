import { useFavoriteLine } from '@/profile/useFavoriteLine';
import { HeaderFavoriteIcon } from '@/shared/HeaderFavoriteIcon';

interface Props {
  lineGroupId: string;
  /** Undefined while the line loads. */
  numberPublic?: string | null;
}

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

/** The header is rendered outside the screen, so the button reads the favorite itself. */
export const headerFavoriteButton = (lineGroupId: string, numberPublic?: string | null) => () => (
  <LineFavoriteButton lineGroupId={lineGroupId} numberPublic={numberPublic} />
);
