import { useEffect, useState } from 'react';
import { View } from 'react-native';
import type { RouteResult, TimestampChoice } from '@/backend/graphqlOperations';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { DateTimePicker, type Visualisation } from '@/shared/DateTimePicker';
import { useLatestCallback } from '@/shared/useLatestCallback';
import { useAppDispatch } from '@/store/hooks';
import { logEvent } from '@/telemetry/analytics';
import { RealtimeInfoBanner } from '../summary/RealtimeInfoBanner';
import { constructRouteInput } from '../routeplannerMappers';
import { addRecentRoute } from '../store';
import type { RouteplannerInputState, RouteSearchParams } from '../types';
import { useFavoriteRecents } from '../lists/useFavoriteRecents';
import { EmptyResults } from './EmptyResults';
import { LoadingResults } from './LoadingResults';
import { OptionsRow } from './OptionsRow';
import { recentRouteOf } from './searchRequest';
import { ResultList } from './ResultList';
import { useRouteSearch } from './useRouteSearch';

interface Props {
  departureInputState: RouteplannerInputState;
  arrivalInputState: RouteplannerInputState;
  routeSearchParams: RouteSearchParams;
  /** Only the time is used. */
  setRouteSearchParams: (params: RouteSearchParams) => void;
  /** Called with the first route, and with each one that the traveller points at. */
  onHighlight?: (route?: RouteResult) => void;
}

const minuteOf = (date: Date) => Math.floor(date.getTime() / 60_000);

/** Searches and lists the routes between two places, with the options above them. */
export const RouteResults = ({
  departureInputState: departure,
  arrivalInputState: arrival,
  routeSearchParams: params,
  setRouteSearchParams: setParams,
  onHighlight,
}: Props) => {
  const navigate = useNavigate();
  const dispatch = useAppDispatch();
  const search = useRouteSearch({ departure, arrival, params, setParams });
  const { ends, routes, isBusy } = search;
  const [isPicking, setPicking] = useState(false);
  const { isFavorite: isDepartureFavorite } = useFavoriteRecents(departure.routeplannerLocationItemData);
  const { isFavorite: isArrivalFavorite } = useFavoriteRecents(arrival.routeplannerLocationItemData);

  const first = routes[0];
  useEffect(() => onHighlight?.(first), [first, onHighlight]);

  // Stable, so that loading another page only renders the new rows.
  const open = useLatestCallback((route: RouteResult, showDay: boolean) => {
    if (!ends) return;
    dispatch(addRecentRoute(recentRouteOf(route, { departure, arrival }, ends, params)));
    navigate(Screens.ROUTE, {
      route,
      routeInput: constructRouteInput(departure, arrival, params, ends.departure, ends.arrival),
      isDepartureFavorite,
      isArrivalFavorite,
      showDay,
      retrievedAt: search.pages.find(page => page.routes.includes(route))?.retrievedAt,
    });
  });

  const changeTime = (date: Date, visualisation: Visualisation, choice: TimestampChoice) => {
    setPicking(false);
    void logEvent('PRESS_ROUTEOVERVIEW_DATEPICKER', {
      timestampChoice: choice,
      isNow: visualisation === 'now',
      dateTime: date.toISOString(),
    });
    if (minuteOf(date) === minuteOf(params.timestamp) && choice === params.timestampChoice) return;
    setParams({
      ...params,
      timestamp: date,
      timestampVisualisation: visualisation,
      timestampChoice: choice,
    });
  };

  return (
    <View style={{ flex: 1 }}>
      <OptionsRow params={params} onTimePress={() => setPicking(true)} />
      {isBusy ? (
        <LoadingResults />
      ) : (
        <>
          <RealtimeInfoBanner withRefresh retrievedAt={search.retrievedAt} onPress={search.refresh} />
          {routes.length ? (
            <ResultList {...search} searchedFor={params.timestamp} onPress={open} onHighlight={onHighlight} />
          ) : (
            <EmptyResults
              ends={ends}
              error={search.error}
              onSearchAgain={search.refresh}
              onLocateAgain={search.locateAgain}
            />
          )}
        </>
      )}
      <DateTimePicker
        showTimestampChoiceTabs
        showTomorrowButton
        visible={isPicking}
        onHide={() => setPicking(false)}
        onConfirm={changeTime}
        initialDate={params.timestamp}
        initialTimestampChoice={params.timestampChoice}
      />
    </View>
  );
};
