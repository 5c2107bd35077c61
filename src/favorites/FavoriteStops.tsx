import { useMemo, type ComponentProps } from 'react';
import { useLoggedIn } from '@/account/keychain';
import { UpdateFavoriteStopOrderDocument, useWidgetsQuery, type Stop } from '@/backend/graphqlOperations';
import { useProfile } from '@/profile/useProfile';
import { StopCard } from '@/signs/StopCard';
import { StopSkeleton } from '@/signs/StopSkeleton';
import { useOpenStop } from '@/signs/useOpenStop';
import { isFeatureEnabled } from '@/store/featureToggles';
import { useAppSelector } from '@/store/hooks';
import { isPresent } from '@/utils/typeGuards';
import { getWidgetsInput } from '@/widgets/getWidgetsInput';
import { FavoriteStopEmpty } from './emptyFavorites';
import { FavoriteList } from './lists/FavoriteList';
import type { ListConfig, Source } from './lists/listConfig';
import { times } from './lists/times';
import { addFavorite } from './lists/addFavorite';
import { NotSignedInStops } from './notSignedIn';

const Card = (props: Omit<ComponentProps<typeof StopCard>, 'onPress'>) => (
  <StopCard {...props} onPress={useOpenStop()} />
);

const config: ListConfig<Stop> = {
  list: 'stops',
  orderMutation: UpdateFavoriteStopOrderDocument,
  add: addFavorite.stop,
  texts: {
    add: 'add_favorite_stop_button',
    addHint: 'accessibility_hint_click_to_add_stop',
    reorderHint: 'accessibility_hint_click_to_edit_stops',
    emptied: 'deleted_all_favorite_stops_message',
    failed: 'widget_favorite_stops_error_description',
  },
  renderItem: (stop, separateScreen, moves) => (
    <Card
      stop={stop}
      showFavorite={false}
      showState={false}
      showPassages={separateScreen && !moves}
      isEditing={Boolean(moves)}
      onIncrement={moves?.onIncrement}
      onDecrement={moves?.onDecrement}
      onRemoveStop={moves?.onRemove}
    />
  ),
  placeholders: times(5, <StopSkeleton />),
  Empty: FavoriteStopEmpty,
  NotSignedIn: NotSignedInStops,
  canPull: true,
};

/** The server only returns favorite stops as a widget, so this requests one that isn't on the home screen. */
const useStops = (): Source<Stop> => {
  const includePassages = useAppSelector(isFeatureEnabled('home_widget_passages'));
  const { data, loading, error, refetch } = useWidgetsQuery({
    skip: !useLoggedIn(),
    notifyOnNetworkStatusChange: true,
    variables: {
      input: getWidgetsInput([
        {
          id: 'favorite-stops-full-screen-widget',
          type: 'FAVORITE_STOPS_WIDGET',
          visualisation: 'LIST',
          includePassages,
        },
      ]),
    },
  });
  const widget = data?.widgets?.favoriteStopsWidgets?.[0];
  // Until the first answer, the stops in the cached profile are shown.
  const known = useProfile({ fetchPolicy: 'cache-only' }).data?.profile?.stops;
  const items = useMemo(
    () => widget?.data?.map(({ stop }) => stop).filter(isPresent) ?? known ?? undefined,
    [widget, known],
  );
  return {
    items,
    loading,
    hasFailed: Boolean(widget?.error ?? error),
    isReady: items !== undefined,
    refresh: () => refetch().catch(() => undefined),
  };
};

export const FavoriteStops = ({ separateScreen }: { separateScreen?: boolean }) => (
  <FavoriteList config={config} source={useStops()} separateScreen={separateScreen} />
);

export const FavoriteStopsScreen = () => <FavoriteStops separateScreen />;
