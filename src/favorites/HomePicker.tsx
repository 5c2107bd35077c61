import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { getApolloClient } from '@/backend/apollo';
import {
  RouteAutoSuggestionsDocument,
  SetHomeLocationDocument,
  type RouteAutoSuggestion,
} from '@/backend/graphqlOperations';
import type { ScreenProps } from '@/navigation/navigation';
import type { Screens } from '@/navigation/routeNames';
import { showSnackbarMessage } from '@/notifications/showSnackbarMessage';
import { ErrorNotice } from '@/shared/ErrorNotice';
import { HighlightText } from '@/shared/HighlightText';
import { LocationMarker } from '@/shared/moreIcons';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { columnWith } from '@/shared/styleUtil';
import { TextInput } from '@/shared/TextInput';
import { createLogger } from '@/utils/logger';
import { t } from '@/utils/translate';
import { randomUUID } from '@/utils/uuid';

const logger = createLogger('favorites');
const TYPING_PAUSE = 300;

const Row = styled(SafeTouchable)`
  flex-direction: row;
  align-items: center;
  gap: 8px;
  min-height: 44px;
`;

const search = async (query: string) => {
  const { data } = await getApolloClient().query({
    query: RouteAutoSuggestionsDocument,
    variables: { input: { query } },
    fetchPolicy: 'no-cache',
  });
  return data.routeAutoSuggestions ?? undefined;
};

/** Addresses for the search text. The last results stay until new ones have arrived. */
const useAddresses = (query: string) => {
  const [addresses, setAddresses] = useState<RouteAutoSuggestion[]>([]);
  const [failedFor, setFailedFor] = useState<string>();
  const ask = useEffectEvent(async (isWanted: () => boolean) => {
    try {
      const found = await search(query);
      if (found && isWanted()) setAddresses(found);
    } catch {
      if (isWanted()) setFailedFor(query);
    }
  });
  useEffect(() => {
    if (!query) return undefined;
    let isCurrent = true;
    const timer = setTimeout(() => void ask(() => isCurrent), TYPING_PAUSE);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [query]);
  return { addresses, hasFailed: Boolean(query) && failedFor === query };
};

/** Searches the traveller's home address. */
export const HomePicker = ({ navigation }: Pick<ScreenProps<typeof Screens.HOME_PICKER>, 'navigation'>) => {
  const theme = useTheme();
  const [query, setQuery] = useState('');
  const { addresses, hasFailed } = useAddresses(query);
  const isSaving = useRef(false);

  const save = async ({ name, address, type, coordinate }: RouteAutoSuggestion) => {
    if (isSaving.current) return;
    isSaving.current = true;
    try {
      const { lt, ln } = coordinate!;
      await getApolloClient().mutate({
        mutation: SetHomeLocationDocument,
        variables: {
          id: randomUUID(),
          name: address || name || '',
          category: type ?? 'ADRES',
          coordinate: { lt, ln },
        },
      });
      if (navigation.isFocused()) navigation.goBack();
    } catch (error) {
      logger.warn('The home could not be saved', error);
      showSnackbarMessage(t('error_save_favorite_location_message'));
    } finally {
      isSaving.current = false;
    }
  };

  return (
    <NonCenteredSceneContainer>
      <View style={[columnWith(26), { padding: 26, paddingBottom: 20 }]}>
        <TextInput
          // oxlint-disable-next-line jsx-a11y/no-autofocus -- the screen was opened to type
          autoFocus
          useDefaultStyle
          showClearButton
          accessibilityLabel={t('search_home_placeholder')}
          placeholder={t('search_home_placeholder')}
          value={query}
          onChangeText={setQuery}
        />
      </View>
      {hasFailed ? (
        <ErrorNotice error="unknown" topMargin={32} />
      ) : (
        <ScrollView
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[columnWith(26), { paddingHorizontal: 26, paddingBottom: 20 }]}
        >
          {addresses.map(
            place =>
              place.coordinate && (
                <Row
                  key={place.id}
                  accessibilityRole="button"
                  accessibilityLabel={place.name ?? undefined}
                  onPress={() => void save(place)}
                >
                  <LocationMarker large />
                  <HighlightText
                    text={place.name ?? ''}
                    highlight={query}
                    highlightColor={theme.font.highlightColor}
                    numberOfLines={1}
                    ellipsizeMode="middle"
                  />
                </Row>
              ),
          )}
        </ScrollView>
      )}
    </NonCenteredSceneContainer>
  );
};
