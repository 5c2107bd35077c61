import {
  UpdateFavoriteRouteOrderDocument,
  type FavoriteRouteFragmentFragment,
} from '@/backend/graphqlOperations';
import { FavoriteRoutesEmpty } from './emptyFavorites';
import { FavoriteRouteCard } from './FavoriteRouteCard';
import { FavoriteList } from './lists/FavoriteList';
import type { ListConfig } from './lists/listConfig';
import { times } from './lists/times';
import { useProfileList } from './lists/useProfileList';
import { addFavorite } from './lists/addFavorite';
import { NotSignedInRoutes } from './notSignedIn';
import { FavoriteRouteSkeleton } from './skeletons';

const config: ListConfig<FavoriteRouteFragmentFragment> = {
  list: 'routes',
  followsProfile: true,
  orderMutation: UpdateFavoriteRouteOrderDocument,
  add: addFavorite.route,
  texts: {
    add: 'add_favorite_list_button',
    addHint: 'accessibility_hint_click_to_add_route',
    reorderHint: 'accessibility_hint_click_to_edit_routes',
    emptied: 'deleted_all_favorite_routes_message',
    failed: 'widget_favorite_routes_error_description',
  },
  renderItem: (route, _, moves) => (
    <FavoriteRouteCard
      route={route}
      showPencil
      isEditing={Boolean(moves)}
      onIncrement={moves?.onIncrement}
      onDecrement={moves?.onDecrement}
      onRemoveRoute={moves?.onRemove}
    />
  ),
  placeholders: times(6, <FavoriteRouteSkeleton />),
  Empty: FavoriteRoutesEmpty,
  NotSignedIn: NotSignedInRoutes,
};

export const FavoriteRoutes = ({ separateScreen }: { separateScreen?: boolean }) => (
  <FavoriteList config={config} source={useProfileList('routes')} separateScreen={separateScreen} />
);

export const FavoriteRoutesScreen = () => <FavoriteRoutes separateScreen />;
