import { useEffect } from 'react';
import { RouteplannerFavorites } from '@/favorites/RouteplannerFavorites';
import type { ScreenProps } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { RouteplannerScreen } from '@/route/RouteplannerScreen';
import { usePreload } from './ScreensContext';

/** Where the planner leads: who has found a journey must be able to open it in a tunnel, too. */
const next = [Screens.ROUTEPLANNER_AUTO_SUGGEST, Screens.ROUTE, Screens.ROUTE_OPTIONS];

/** The planner shows favorites, and these are drawn with parts of the planner: here the two rooms meet. */
export const Planner = (props: ScreenProps<'ROUTE_OVERVIEW'>) => {
  const preload = usePreload();
  useEffect(() => {
    for (const name of next) void preload(name);
  }, [preload]);
  return <RouteplannerScreen {...props} Favorites={RouteplannerFavorites} />;
};
