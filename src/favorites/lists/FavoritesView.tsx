import { FlatList } from 'react-native';
import { useTheme } from 'styled-components/native';
import { useNavigate } from '@/navigation/navigation';
import { AccessibilityFocuser } from '@/shared/AccessibilityFocuser';
import { FavoritesErrorState } from '@/shared/FavoritesErrorState';
import { RefreshControlAsync } from '@/shared/RefreshControlAsync';
import { t } from '@/utils/translate';
import { ActionButtons } from './ActionButtons';
import { listPadding, type ListConfig, type Source } from './listConfig';

interface Props<Item> {
  config: ListConfig<Item>;
  source: Source<Item>;
  separateScreen: boolean;
  onArrange: () => void;
}

const keyOf = ({ id }: { id: string }) => id;

/** The list while it isn't being sorted. */
export const FavoritesView = <Item extends { id: string }>({
  config,
  source: { items = [], loading, hasFailed, refresh },
  separateScreen,
  onArrange,
}: Props<Item>) => {
  const { texts, add, renderItem, placeholders, Empty, canPull } = config;
  const theme = useTheme();
  const navigate = useNavigate();
  const isFailure = hasFailed && !loading;
  return (
    <FlatList
      data={items}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => {
        const card = renderItem(item, separateScreen);
        return index ? card : <AccessibilityFocuser>{card}</AccessibilityFocuser>;
      }}
      // Few at a time, since cards with departures take long to render.
      initialNumToRender={8}
      maxToRenderPerBatch={2}
      updateCellsBatchingPeriod={16}
      contentContainerStyle={listPadding(separateScreen)}
      refreshControl={
        canPull ? (
          <RefreshControlAsync onRefresh={refresh} tintColor={theme.refreshControl.text} />
        ) : undefined
      }
      ListHeaderComponent={
        isFailure ? <FavoritesErrorState text={t(texts.failed)} onPress={() => void refresh()} /> : null
      }
      ListEmptyComponent={loading ? placeholders : isFailure ? null : <Empty />}
      ListFooterComponent={
        items.length && !isFailure ? (
          <ActionButtons
            visible
            editMode="REORDER"
            addAccessibilityHint={t(texts.addHint)}
            editAccessibilityHint={t(texts.reorderHint)}
            onPressAddFavorite={() => add(navigate)}
            onPressEdit={onArrange}
          />
        ) : null
      }
    />
  );
};
