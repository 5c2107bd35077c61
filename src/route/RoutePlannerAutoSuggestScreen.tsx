import { useState } from 'react';
import { View } from 'react-native';
import { dismissKeyboard } from '@/device/keyboard';
import type { ScreenProps } from '@/navigation/navigation';
import { LocationModal } from '@/shared/LocationModal';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { Searchbox } from '@/shared/Searchbox';
import { columnWith } from '@/shared/styleUtil';
import { contentOffset } from '@/shared/sizes';
import { t } from '@/utils/translate';
import { Autosuggest } from './Autosuggest';
import './params';
import { getCurrentLocationOption } from './routeplannerMappers';
import type { RouteplannerLocationItemData } from './types';

const head = { ...columnWith(24), paddingTop: contentOffset, paddingHorizontal: 24, paddingBottom: 16 };

/** Searches a place for one of the planner's fields. */
export const RoutePlannerAutoSuggestScreen = ({
  route,
  navigation,
}: ScreenProps<'RoutePlannerAutoSuggest'>) => {
  const { currentInputType, onSuggestionSelected } = route.params;
  const [query, setQuery] = useState('');
  const [isModalShown, setModalShown] = useState(false);
  const field = t(currentInputType === 'DEPARTURE' ? 'routeplanner_departure' : 'routeplanner_arrival');

  const select = (place: RouteplannerLocationItemData) => {
    // While the screen is closing, a second press would also close the planner.
    if (!navigation.isFocused()) return;
    navigation.goBack();
    onSuggestionSelected(place);
  };

  return (
    <NonCenteredSceneContainer>
      <View style={head}>
        <Searchbox
          alwaysShowBackButton
          // oxlint-disable-next-line jsx-a11y/no-autofocus -- the screen was opened to type
          autoFocus
          query={query}
          setQuery={setQuery}
          placeholder={field}
          accessibilityLabel={field}
          onBack={() => navigation.goBack()}
        />
      </View>
      <Autosuggest
        searchValue={query}
        emptyStateMessage={t(
          query.length === 1
            ? 'routeplanner_not_enough_characters_autosuggest'
            : 'routeplanner_empty_autosuggest',
        )}
        onSuggestionSelected={select}
        currentInputType={currentInputType}
        showLocationPermissionModal={() => {
          dismissKeyboard();
          setModalShown(true);
        }}
      />
      <LocationModal
        isVisible={isModalShown}
        onCloseLocationModal={() => setModalShown(false)}
        onLocationOk={() => {
          setModalShown(false);
          select(getCurrentLocationOption());
        }}
      />
    </NonCenteredSceneContainer>
  );
};
