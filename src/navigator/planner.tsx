import { useEffect } from 'react';
import { RouteplannerFavorites } from '@/favorites/RouteplannerFavorites';
import type { ScreenProps } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { RouteplannerScreen } from '@/route/RouteplannerScreen';
import { usePreload } from './ScreensContext';

/** Loaded in advance, so that a route can also be opened offline. */
const next = [Screens.ROUTEPLANNER_AUTO_SUGGEST, Screens.ROUTE, Screens.ROUTE_OPTIONS];

/** Passes the list of favorites to the planner, since the room of favorites imports the planner's. */
export const Planner = (props: ScreenProps<'ROUTE_OVERVIEW'>) => {
  const preload = usePreload();
  useEffect(() => {
    for (const name of next) void preload(name);
  }, [preload]);
  return <RouteplannerScreen {...props} Favorites={RouteplannerFavorites} />;
};
