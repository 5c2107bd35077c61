import type { ComponentType, ReactElement } from 'react';
import { BoardingSkeleton } from '@/digital-travel/BoardingSkeleton';
import { FavoriteLineSkeleton, FavoriteLocationSkeleton, FavoriteRouteSkeleton } from '@/favorites/skeletons';
import { lazyWithRetry } from '@/shared/lazyWithRetry';
import { StopSkeleton } from '@/signs/StopSkeleton';
import type { WidgetType } from '@/widgets/widgetTypes';
import { FavoriteStopsWidget } from './FavoriteStopsWidget';

interface Entry {
  // oxlint-disable-next-line typescript/no-explicit-any -- the result fits the type of the configuration
  Widget: ComponentType<any>;
  /** The placeholder for one of its cards. */
  placeholder: ReactElement;
  /** Whether it is part of the home screen's script. All others are loaded later. */
  isFirst?: boolean;
}

const others = () => import('./otherFavoriteWidgets');
const stop = <StopSkeleton style={{ marginBottom: 0 }} />;

/** The components of each type of widget. */
export const registry: Record<WidgetType, Entry> = {
  FAVORITE_STOPS_WIDGET: { isFirst: true, Widget: FavoriteStopsWidget, placeholder: stop },
  FAVORITE_LINES_WIDGET: {
    Widget: lazyWithRetry(async () => (await others()).FavoriteLinesWidget),
    placeholder: <FavoriteLineSkeleton />,
  },
  FAVORITE_LOCATIONS_WIDGET: {
    Widget: lazyWithRetry(async () => (await others()).FavoriteLocationsWidget),
    placeholder: <FavoriteLocationSkeleton />,
  },
  FAVORITE_ROUTES_WIDGET: {
    Widget: lazyWithRetry(async () => (await others()).FavoriteRoutesWidget),
    placeholder: <FavoriteRouteSkeleton />,
  },
  DIGITAL_TRAVEL_WIDGET: {
    Widget: lazyWithRetry(
      async () => (await import('@/digital-travel/DigitalTravelWidget')).DigitalTravelWidget,
    ),
    placeholder: <BoardingSkeleton />,
  },
  TICKETS_WIDGET: {
    Widget: lazyWithRetry(async () => (await import('@/products/TicketsWidget')).TicketsWidget),
    placeholder: stop,
  },
  FOLLOW_YOUR_RIDE_WIDGET: {
    Widget: lazyWithRetry(
      async () => (await import('@/follow-your-ride/FollowYourRideWidget')).FollowYourRideWidget,
    ),
    placeholder: stop,
  },
  NEARBY_STOPS_WIDGET: {
    Widget: lazyWithRetry(async () => (await import('./NearbyStopsWidget')).NearbyStopsWidget),
    placeholder: stop,
  },
};
