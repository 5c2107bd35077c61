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
  /** Stands for a card of it that is on its way. */
  placeholder: ReactElement;
  /** It comes with the home screen. All others are parts of their own, and can wait. */
  isFirst?: boolean;
}

const others = () => import('./otherFavoriteWidgets');
const stop = <StopSkeleton style={{ marginBottom: 0 }} />;

/** What each kind of widget is drawn with. */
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
