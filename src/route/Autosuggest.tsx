import { ScrollView } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { Refresh } from '@/shared/icons';
import { ListMessage } from '@/shared/ListMessage';
import { columnWith } from '@/shared/styleUtil';
import { getFontFamily, Text } from '@/shared/Text';
import { useRetryOnReconnect } from '@/shared/useRetryOnReconnect';
import { useAppDispatch } from '@/store/hooks';
import { getState } from '@/store/storeRef';
import { t } from '@/utils/translate';
import { RouteplannerLocationItem } from './lists/RouteplannerLocationItem';
import { getRecentLocationsUnfiltered, removeRecentLocation } from './store';
import { RouteplannerLocationItemLoading } from './suggest/RouteplannerLocationItemLoading';
import { ENOUGH, useSuggestions } from './suggest/useSuggestions';
import type { RouteplannerInputType, RouteplannerLocationItemData } from './types';

interface Props {
  searchValue: string;
  /** Shown when the list is empty and too little was typed for a search. */
  emptyStateMessage?: string;
  showFavorites?: boolean;
  showCurrentLocation?: boolean;
  onSuggestionSelected: (place: RouteplannerLocationItemData) => void;
  /** The planner's field that the place is for. */
  currentInputType?: RouteplannerInputType;
  /** Called when the current location is pressed but not allowed. */
  showLocationPermissionModal?: () => void;
  marginHorizontal?: number;
}

const Heading = styled(Text)`
  margin-horizontal: 24px;
`;

/** Room for a browser's focus ring around the first row. */
const RING = 8;
const content = { gap: 12, paddingTop: RING, paddingBottom: 24 };

/** Suggested places while typing; before that, the traveller's recent ones. */
export const Autosuggest = ({
  searchValue,
  emptyStateMessage = '',
  showFavorites = true,
  showCurrentLocation = true,
  onSuggestionSelected,
  currentInputType,
  showLocationPermissionModal,
  marginHorizontal = 24,
}: Props) => {
  const theme = useTheme();
  const dispatch = useAppDispatch();
  const { main, recents, isLoading, hasFailed, retry } = useSuggestions(searchValue, {
    showFavorites,
    showCurrentLocation,
  });
  useRetryOnReconnect(hasFailed ? retry : undefined);

  const remove = ({ id }: RouteplannerLocationItemData) => {
    const recent = getRecentLocationsUnfiltered(getState()).find(place => place.id === id);
    if (recent) dispatch(removeRecentLocation(recent));
  };
  const row = (place: RouteplannerLocationItemData, isRecent: boolean) => (
    <RouteplannerLocationItem
      key={`${isRecent ? 'recent' : 'place'} ${place.id}`}
      data={place}
      searchParam={searchValue}
      onPress={onSuggestionSelected}
      onRemovePressed={isRecent ? remove : undefined}
      inputType={currentInputType}
      showLocationPermissionModal={showLocationPermissionModal}
      marginHorizontal={marginHorizontal}
    />
  );

  const message = () => {
    if (hasFailed) {
      return (
        <ListMessage
          message={t('search_error')}
          buttonTitle={t('try_again')}
          buttonIcon={<Refresh large tintColor={theme.button.primary.text} />}
          onButtonPressed={retry}
          marginHorizontal={marginHorizontal}
        />
      );
    }
    const isSearched = searchValue.length >= ENOUGH;
    return (
      <ListMessage
        message={isSearched ? t('no_results_for', { searchParam: searchValue }) : emptyStateMessage}
        messageHighlight={isSearched ? `'${searchValue}'` : undefined}
        messageHighlightStyle={{ fontFamily: getFontFamily(theme, { bold: true }) }}
        marginHorizontal={marginHorizontal}
      />
    );
  };

  const list = () => {
    if (isLoading) {
      return [0, 1, 2, 3].map(place => (
        <RouteplannerLocationItemLoading key={place} marginHorizontal={marginHorizontal} />
      ));
    }
    if (!main.length && !recents.length) return message();
    return (
      <>
        {main.map(place => row(place, false))}
        {recents.length > 0 && (
          <Heading bold accessibilityRole="header" style={main.length > 0 && { marginTop: 12 }}>
            {t('routeplanner_recents')}
          </Heading>
        )}
        {recents.map(place => row(place, true))}
      </>
    );
  };

  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      style={{ marginTop: -RING }}
      contentContainerStyle={[columnWith(marginHorizontal), content]}
    >
      {list()}
    </ScrollView>
  );
};
