import { RouteplannerFavorites } from '@/favorites/RouteplannerFavorites';
import type { ScreenProps } from '@/navigation/navigation';
import { RouteplannerScreen } from '@/route/RouteplannerScreen';

/** The planner shows favorites, and these are drawn with parts of the planner: here the two rooms meet. */
export const Planner = (props: ScreenProps<'ROUTE_OVERVIEW'>) => (
  <RouteplannerScreen {...props} Favorites={RouteplannerFavorites} />
);
