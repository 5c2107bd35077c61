import type { ComponentProps } from 'react';
import type { Stop } from '@/backend/graphqlOperations';
import { Screens } from '@/navigation/routeNames';
import { lazyWithRetry } from '@/shared/lazyWithRetry';
import { StopCard } from '@/signs/StopCard';
import { useOpenStop } from '@/signs/useOpenStop';
import { isPresent } from '@/utils/typeGuards';
import type { FavoriteWidgetConfig } from './favoriteWidgetConfig';
import { GenericFavoriteWidget } from './GenericFavoriteWidget';
import type { WidgetProps } from './shownWidgets';

const Card = (props: Omit<ComponentProps<typeof StopCard>, 'onPress'>) => (
  <StopCard {...props} onPress={useOpenStop()} />
);

const kind: FavoriteWidgetConfig<Stop> = {
  type: 'FAVORITE_STOPS_WIDGET',
  texts: {
    title: 'widget_favourite_stops_title',
    spokenTitle: 'acc_favorite_stop_widget_title',
    position: 'acc_favorite_stop_widget_horizontal_carousel_index',
    showAllHint: 'acc_favorite_stop_widget_show_all',
    failed: 'widget_favorite_stops_error_description',
  },
  showAllEvent: 'PRESS_HOMESCREEN_FAVSTOPS_SHOWALL',
  list: Screens.FAVORITE_STOPS,
  settings: Screens.FAVORITE_STOPS_WIDGET_SETTINGS,
  keepsItems: true,
  keyOf: ({ id }) => id,
  renderItem: (stop, { visualisation, includePassages }, onLayout) => (
    <Card
      stop={stop}
      showPassages={includePassages}
      showAsWidget
      showFavorite={false}
      showState={false}
      showInCarousel={visualisation === 'CAROUSEL'}
      bottomMargin={0}
      onLayout={onLayout}
    />
  ),
  Empty: lazyWithRetry(async () => (await import('@/favorites/emptyFavorites')).FavoriteStopEmpty),
  NotSignedIn: lazyWithRetry(async () => (await import('@/favorites/notSignedIn')).NotSignedInStops),
};

/** Favorite stops with their next departures, which the cards load themselves. */
export const FavoriteStopsWidget = ({ result, ...props }: WidgetProps<'favoriteStopsWidgets'>) => {
  const stops = result.data?.map(({ stop }) => stop).filter(isPresent);
  return <GenericFavoriteWidget kind={kind} result={{ data: stops, error: result.error }} {...props} />;
};
