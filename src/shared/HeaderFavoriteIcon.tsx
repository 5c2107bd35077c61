import { t } from '@/utils/translate';
import { Favorite, NoFavorite } from './icons';
import { LoadingIndicator } from './LoadingIndicator';
import { SafeTouchable } from './SafeTouchable';

interface Props {
  isFavorited?: boolean;
  isFavoriteLoading?: boolean;
  onPress?: () => void;
}

export const HeaderFavoriteIcon = ({ isFavorited = false, isFavoriteLoading = false, onPress }: Props) => {
  const Heart = isFavorited ? Favorite : NoFavorite;
  return (
    <SafeTouchable
      accessibilityRole="button"
      accessibilityLabel={t(isFavorited ? 'acc_unfavorite_label' : 'acc_favorite_label')}
      disabled={isFavoriteLoading}
      hitSlop={8}
      onPress={onPress}
    >
      {isFavoriteLoading ? <LoadingIndicator size={25} /> : <Heart large />}
    </SafeTouchable>
  );
};
