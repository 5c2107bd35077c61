import { useEffect, useRef } from 'react';
import { FlatList } from 'react-native';
import type { ScreenProps } from '@/navigation/navigation';
import type { Screens } from '@/navigation/routeNames';
import { SearchLoadingState } from '@/search/SearchLoadingState';
import { SearchResult } from '@/search/SearchResult';
import { useSearch } from '@/search/useSearch';
import { AddFavoriteSearchbox } from '@/shared/AddFavoriteSearchbox';
import { ErrorNotice } from '@/shared/ErrorNotice';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { useKeyboardState } from '@/shared/sharedHooks';
import { columnWith } from '@/shared/styleUtil';
import { Text } from '@/shared/Text';
import type { TextInputCommands } from '@/shared/TextInput';
import { t } from '@/utils/translate';

const SIDE = 24;

const texts = {
  stop: {
    label: 'acc_add_favorite_stop_search_input_label',
    placeholder: 'add_favorite_stop_search_placeholder',
  },
  line: {
    label: 'acc_add_favorite_line_search_input_label',
    placeholder: 'add_favorite_line_search_placeholder',
  },
} as const;

/** Searches stops or lines; a press adds or removes the favorite. */
export const AddFavorite = ({
  route: { params },
}: Pick<ScreenProps<typeof Screens.ADD_FAVORITE>, 'route'>) => {
  const mode = params?.mode ?? 'stop';
  const { results, query, setQuery, loading, error, refresh } = useSearch({ mode });
  const searchbox = useRef<TextInputCommands>(null);
  const { isOpen } = useKeyboardState();
  useEffect(() => {
    if (!isOpen) searchbox.current?.show();
  }, [isOpen]);

  const hasNothing = !results.length && !loading && query;
  return (
    <NonCenteredSceneContainer>
      <AddFavoriteSearchbox
        ref={searchbox}
        searchQuery={query}
        setSearchQuery={setQuery}
        placeholder={t(texts[mode].placeholder)}
        accessibilityLabel={t(texts[mode].label)}
      />
      {hasNothing && !error && (
        <Text light style={[columnWith(SIDE), { paddingHorizontal: SIDE }]}>
          {t('search_no_results')}
        </Text>
      )}
      {!loading && Boolean(error) && <ErrorNotice error="unknown" retry={refresh} />}
      <FlatList
        data={results}
        keyExtractor={({ data }) => JSON.stringify([data.__typename, data.id, data.date])}
        renderItem={({ item }) => <SearchResult favoriteMode result={item} query={query} />}
        keyboardShouldPersistTaps="always"
        contentContainerStyle={[columnWith(SIDE), { paddingHorizontal: SIDE, paddingBottom: SIDE }]}
        ListFooterComponent={loading ? <SearchLoadingState /> : null}
      />
    </NonCenteredSceneContainer>
  );
};
