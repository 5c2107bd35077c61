import { View } from 'react-native';
import { UpdateFavoriteLocationOrderDocument, type Location } from '@/backend/graphqlOperations';
import { FavoriteLocationsEmpty } from './emptyFavorites';
import { FavoriteLocationCard } from './FavoriteLocationCard';
import { FavoriteList } from './lists/FavoriteList';
import type { ListConfig } from './lists/listConfig';
import { times } from './lists/times';
import { useProfileList } from './lists/useProfileList';
import { addFavorite } from './lists/addFavorite';
import { NotSignedInLocations } from './notSignedIn';
import { FavoriteLocationSkeleton } from './skeletons';

const config: ListConfig<Location> = {
  list: 'locations',
  followsProfile: true,
  orderMutation: UpdateFavoriteLocationOrderDocument,
  add: addFavorite.location,
  texts: {
    add: 'add_favorite_list_button',
    addHint: 'accessibility_hint_click_to_add_location',
    reorderHint: 'accessibility_hint_click_to_edit_locations',
    emptied: 'deleted_all_favorite_locations_message',
    failed: 'widget_favorite_locations_error_description',
  },
  renderItem: (location, _, moves) => (
    <FavoriteLocationCard
      location={location}
      showPencil
      isEditing={Boolean(moves)}
      onIncrement={moves?.onIncrement}
      onDecrement={moves?.onDecrement}
      onRemoveLocation={moves?.onRemove}
    />
  ),
  placeholders: times(
    6,
    <View style={{ marginBottom: 12 }}>
      <FavoriteLocationSkeleton />
    </View>,
  ),
  Empty: FavoriteLocationsEmpty,
  NotSignedIn: NotSignedInLocations,
};

export const FavoriteLocations = ({ separateScreen }: { separateScreen?: boolean }) => (
  <FavoriteList config={config} source={useProfileList('locations')} separateScreen={separateScreen} />
);

export const FavoriteLocationsScreen = () => <FavoriteLocations separateScreen />;
