import { View } from 'react-native';
import { UpdateFavoriteLineGroupOrderDocument, type LineGroup } from '@/backend/graphqlOperations';
import { FavoriteLineEmpty } from './emptyFavorites';
import { FavoriteLineGroupCard } from './FavoriteLineGroupCard';
import { FavoriteList } from './lists/FavoriteList';
import type { ListConfig } from './lists/listConfig';
import { times } from './lists/times';
import { useProfileList } from './lists/useProfileList';
import { addFavorite } from './lists/addFavorite';
import { NotSignedInLines } from './notSignedIn';
import { FavoriteLineSkeleton } from './skeletons';

const config: ListConfig<LineGroup> = {
  list: 'lineGroups',
  orderMutation: UpdateFavoriteLineGroupOrderDocument,
  add: addFavorite.line,
  texts: {
    add: 'add_favorite_list_button',
    addHint: 'accessibility_hint_click_to_add_line',
    reorderHint: 'accessibility_hint_click_to_edit_lines',
    emptied: 'deleted_all_favorite_lines_message',
    failed: 'widget_favorite_lines_error_description',
  },
  renderItem: (lineGroup, separateScreen, moves) => (
    <FavoriteLineGroupCard
      lineGroup={lineGroup}
      showAsWidget={separateScreen}
      isEditing={Boolean(moves)}
      onIncrement={moves?.onIncrement}
      onDecrement={moves?.onDecrement}
      onRemoveLineGroup={moves?.onRemove}
    />
  ),
  placeholders: times(
    6,
    <View style={{ marginBottom: 12 }}>
      <FavoriteLineSkeleton />
    </View>,
  ),
  Empty: FavoriteLineEmpty,
  NotSignedIn: NotSignedInLines,
};

export const FavoriteLines = ({ separateScreen }: { separateScreen?: boolean }) => (
  <FavoriteList config={config} source={useProfileList('lineGroups')} separateScreen={separateScreen} />
);

export const FavoriteLinesScreen = () => <FavoriteLines separateScreen />;
