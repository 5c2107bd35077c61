import type { Line } from '@/backend/graphqlOperations';
import { useFavoriteLine } from '@/profile/useFavoriteLine';
import { getLineGroupId } from '@/signs/getLineGroupId';
import { LineCard } from '@/signs/LineCard';
import { useOpenLine } from '@/signs/useOpenLine';
import { useAppDispatch } from '@/store/hooks';
import { t } from '@/utils/translate';
import type { SearchResultItem } from '../searchResults';
import { recentsActions } from '../store';
import { useOpenResult } from './useOpenResult';

interface Props {
  result: SearchResultItem & { data: Line };
  query: string;
  favoriteMode?: boolean;
}

export const LineSearchResult = ({ result, query, favoriteMode = false }: Props) => {
  const line = result.data;
  const { entityNumber, number, numberPublic, description, lineGroupId } = line;
  const openLine = useOpenLine();
  const dispatch = useAppDispatch();
  const { isFavorite, loading, onFavoritePress } = useFavoriteLine(
    lineGroupId ?? getLineGroupId(entityNumber ?? -1, number ?? -1),
  );
  const open = useOpenResult(result, query, () => openLine(line));

  const visibility = () => {
    if (loading) return 'loading';
    if (favoriteMode) return isFavorite ? 'favorite' : 'no-favorite';
    return result.type === 'recent' && !query ? 'remove-recent' : 'normal';
  };
  const words = { number: numberPublic ?? '', description: description ?? '' };

  return (
    <LineCard
      line={line}
      highlight={query}
      visibility={visibility()}
      onRemove={() => dispatch(recentsActions.removeFromRecents(line))}
      {...(favoriteMode && {
        accessibilityLabel: t(isFavorite ? 'remove_favorite_line' : 'add_favorite_line', words),
        accessibilityHint: t(isFavorite ? 'acc_unfavorite_line_hint' : 'acc_favorite_line_hint'),
      })}
      onPress={
        favoriteMode ? () => void onFavoritePress('PRESS_FAVORITE_LINE_ADD_MODAL', words.number) : open
      }
    />
  );
};
