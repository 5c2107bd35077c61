import { useState } from 'react';
import { View } from 'react-native';
import { dismissKeyboard } from '@/device/keyboard';
import type { ScreenProps } from '@/navigation/navigation';
import type { Screens } from '@/navigation/routeNames';
import { Autosuggest } from '@/route/Autosuggest';
import { getCurrentLocationOption } from '@/route/routeplannerMappers';
import type { RouteplannerLocationItemData } from '@/route/types';
import { LocationModal } from '@/shared/LocationModal';
import { Search } from '@/shared/moreIcons';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { columnWith } from '@/shared/styleUtil';
import { TextInput } from '@/shared/TextInput';
import { t } from '@/utils/translate';

const SIDE = 16;

/** Searches a place for a form. */
export const FavoriteLocationAutosuggest = ({
  navigation,
  route: { params },
}: ScreenProps<typeof Screens.FAVORITE_LOCATION_AUTOSUGGEST>) => {
  const [query, setQuery] = useState('');
  const [isAsking, setAsking] = useState(false);
  const select = (place: RouteplannerLocationItemData) => {
    // While the screen is closing, a second press would also close the form.
    if (!navigation.isFocused()) return;
    navigation.goBack();
    params.onSuggestionSelected(place);
  };
  const placeholder = t('favorite_location_form_address_placeholder');
  return (
    <NonCenteredSceneContainer>
      <View style={[columnWith(SIDE), { padding: SIDE }]}>
        <TextInput
          // oxlint-disable-next-line jsx-a11y/no-autofocus -- the screen was opened to type
          autoFocus
          useDefaultStyle
          showClearButton
          icon={<Search />}
          accessibilityLabel={placeholder}
          placeholder={placeholder}
          value={query}
          onChangeText={setQuery}
        />
      </View>
      <Autosuggest
        searchValue={query}
        emptyStateMessage={t('favorite_location_autosuggest_empty')}
        showFavorites={params.showFavorites ?? false}
        showCurrentLocation={params.showCurrentLocation ?? false}
        marginHorizontal={SIDE}
        onSuggestionSelected={select}
        showLocationPermissionModal={() => {
          dismissKeyboard();
          setAsking(true);
        }}
      />
      <LocationModal
        isVisible={isAsking}
        onCloseLocationModal={() => setAsking(false)}
        onLocationOk={() => {
          setAsking(false);
          select(getCurrentLocationOption());
        }}
      />
    </NonCenteredSceneContainer>
  );
};
