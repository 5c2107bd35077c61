import { FlatList, StyleSheet } from 'react-native';
import { Button } from '@/shared/Button';
import { LoadingIndicator } from '@/shared/LoadingIndicator';
import { Text } from '@/shared/Text';
import { useAppDispatch } from '@/store/hooks';
import { t } from '@/utils/translate';
import { SearchLoadingState } from '../SearchLoadingState';
import { SearchResult } from '../SearchResult';
import type { SearchResultItem } from '../searchResults';
import { constructSearchResultId } from '../searchTypeGuards';
import { recentsActions } from '../store';
import type { Search } from '../useSearch';
import { SearchErrorState } from './SearchErrorState';
import { SearchNotice } from './SearchNotice';

/** Room for a browser's focus ring around the rows. */
const RING = 8;

const styles = StyleSheet.create({
  list: { marginHorizontal: -RING },
  content: { paddingTop: RING, paddingHorizontal: RING, paddingBottom: 24 },
  title: { marginBottom: 12 },
});

const keyOf = ({ data }: SearchResultItem) => constructSearchResultId(data);

export const SearchResultList = ({ search }: { search: Search }) => {
  const { results, query, loading, loadingMore, error, refresh, fetchMore } = search;
  const dispatch = useAppDispatch();

  if (error) return <SearchErrorState refresh={refresh} />;
  if (!loading && !results.length) {
    return query ? (
      <SearchNotice picture="puzzledBus" text={t('search_no_results')} />
    ) : (
      <SearchNotice picture="happyBus" text={t('search_empty')} />
    );
  }

  const areRecents = !query;
  return (
    <FlatList
      data={results}
      keyExtractor={keyOf}
      renderItem={({ item }) => <SearchResult result={item} query={query} />}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      showsVerticalScrollIndicator={false}
      onEndReached={fetchMore}
      onEndReachedThreshold={0.8}
      style={styles.list}
      contentContainerStyle={styles.content}
      ListHeaderComponent={
        areRecents ? (
          <Text bold accessibilityRole="header" style={styles.title}>
            {t('recent_searches')}
          </Text>
        ) : null
      }
      ListFooterComponent={
        <>
          {areRecents && (
            <Button
              type="secondary"
              text={t('routeplanner_recents_clear_all')}
              onPress={() => dispatch(recentsActions.removeAllRecents())}
            />
          )}
          {loadingMore && <LoadingIndicator />}
          {loading && <SearchLoadingState />}
        </>
      }
    />
  );
};
