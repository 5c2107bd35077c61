import { addMinutes, subMinutes } from 'date-fns';
import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import type { RouteQueryInput, RouteResult } from '@/backend/graphqlOperations';
import { useAppSelector } from '@/store/hooks';
import { preferencesSelectors } from '@/store/preferences';
import { logEvent } from '@/telemetry/analytics';
import { createLogger } from '@/utils/logger';
import { t } from '@/utils/translate';
import type { RouteplannerInputState, RouteSearchParams } from '../types';
import { areSamePlace, getRouteSearchVariables, newRoutes, type Ends } from './searchRequest';
import { askForRoutes, findEnds, isToBeIgnored } from './search';

const logger = createLogger('RouteResults');

const FIRST_PAGE = 5;
const FURTHER_PAGE = 2;
/** In milliseconds: how long a search for "now" stays valid. */
const NOW_LASTS = 60_000;

interface Question {
  departure: RouteplannerInputState;
  arrival: RouteplannerInputState;
  params: RouteSearchParams;
  setParams: (params: RouteSearchParams) => void;
}

/** The new routes of an answer. */
interface Page {
  routes: RouteResult[];
  /** In milliseconds since 1970. */
  retrievedAt: number;
}

interface State {
  /** Searching for the position or for routes. */
  isBusy: boolean;
  /** Undefined while the current location is unknown. */
  ends?: Ends;
  /** In the list's order. Earlier and later ones may have been added long after the first. */
  pages: Page[];
  error?: unknown;
  isLoadingEarlier: boolean;
  isLoadingLater: boolean;
  /** The row that gets the screen reader's focus after a page was added. */
  focusRow?: number;
}

const start: State = { isBusy: true, pages: [], isLoadingEarlier: false, isLoadingLater: false };

const routesOf = (pages: Page[]) => pages.flatMap(({ routes }) => routes);

/** None if the request failed, so that it counts as not asked. */
const furtherPage = ({ pages }: State, answer?: RouteResult[]): Page[] =>
  answer ? [{ routes: newRoutes(routesOf(pages), answer), retrievedAt: Date.now() }] : [];

const nameOf = ({ isCurrentLocation, textValue }: RouteplannerInputState) =>
  isCurrentLocation ? t('current_location') : textValue;

/** Searches whenever the fields or the options change. Only answers to the latest search are used. */
export const useRouteSearch = ({ departure, arrival, params, setParams }: Question) => {
  const language = useAppSelector(preferencesSelectors.getCurrentLanguage);
  const [state, setState] = useState(start);
  const question = useRef(0);
  const change = (changes: Partial<State>) => setState(previous => ({ ...previous, ...changes }));

  const logSearch = (ends: Ends) =>
    void logEvent('SEARCH_ROUTE', {
      isDepartureCurrentLocation: departure.isCurrentLocation,
      isArrivalCurrentLocation: arrival.isCurrentLocation,
      departureLocation: nameOf(departure),
      arrivalLocation: nameOf(arrival),
      departureLatitude: ends.departure.latitude,
      departureLongitude: ends.departure.longitude,
      arrivalLatitude: ends.arrival.latitude,
      arrivalLongitude: ends.arrival.longitude,
      dateTime: (params.timestampVisualisation === 'now' ? new Date() : params.timestamp).toISOString(),
      timestampChoice: params.timestampChoice,
      travelBy: params.transports,
    });

  const search = async (ends: Ends, isCurrent: () => boolean) => {
    if (areSamePlace(ends)) return change({ isBusy: false });
    const now = new Date();
    if (params.timestampVisualisation === 'now' && now.getTime() - params.timestamp.getTime() > NOW_LASTS) {
      return setParams({ ...params, timestamp: now });
    }
    logSearch(ends);
    try {
      const routes = await askForRoutes(getRouteSearchVariables(ends, params, FIRST_PAGE, language));
      if (isCurrent()) change({ isBusy: false, pages: [{ routes, retrievedAt: Date.now() }] });
    } catch (error) {
      if (!isCurrent()) return undefined;
      if (isToBeIgnored(error)) return change({ isBusy: false });
      logger.error('No routes', error);
      void logEvent('SEARCH_ROUTE_FAILURE');
      change({ isBusy: false, pages: [], error });
    }
    return undefined;
  };

  /** Starts a new search and invalidates the one before. */
  const ask = () => {
    const number = (question.current += 1);
    return () => question.current === number;
  };

  const begin = () => {
    const isCurrent = ask();
    void findEnds(departure, arrival).then(ends => {
      if (!isCurrent()) return undefined;
      change(ends ? { ends } : { isBusy: false });
      return ends && search(ends, isCurrent);
    });
  };

  const [asked, setAsked] = useState({ departure, arrival, params });
  if (asked.departure !== departure || asked.arrival !== arrival || asked.params !== params) {
    setAsked({ departure, arrival, params });
    setState(start);
  }
  const beginAgain = useEffectEvent(begin);
  useEffect(() => {
    beginAgain();
    return () => void (question.current += 1);
  }, [departure, arrival, params]);

  const { ends, pages } = state;
  const routes = useMemo(() => routesOf(pages), [pages]);

  const refresh = () => {
    if (!ends) return;
    change({ isBusy: true, error: undefined, isLoadingEarlier: false, isLoadingLater: false });
    void search(ends, ask());
  };

  const locateAgain = () => {
    setState(start);
    begin();
  };

  const loadPage = async (changes: Pick<RouteQueryInput, 'timestamp' | 'timestampChoice'>) => {
    const { input } = getRouteSearchVariables(ends!, params, FURTHER_PAGE, language);
    try {
      return await askForRoutes({ input: { ...input, ...changes } });
    } catch (error) {
      logger.error('No further routes', error);
      return undefined;
    }
  };
  const isStillAsked = () => {
    const number = question.current;
    return () => question.current === number;
  };

  const loadEarlier = async () => {
    void logEvent('PRESS_ROUTEOVERVIEW_PREV_RIDES');
    const [first] = routes;
    if (!first?.arrivalTimestamp || !ends) return;
    const isCurrent = isStillAsked();
    change({ isLoadingEarlier: true });
    const timestamp = subMinutes(first.arrivalTimestamp, 1).toISOString();
    const page = await loadPage({ timestamp, timestampChoice: 'ARRIVAL' });
    if (!isCurrent()) return;
    setState(previous => ({
      ...previous,
      isLoadingEarlier: false,
      pages: [...furtherPage(previous, page), ...previous.pages],
      focusRow: 0,
    }));
  };

  const loadLater = async () => {
    void logEvent('PRESS_ROUTEOVERVIEW_NEXT_RIDES');
    const last = routes.at(-1);
    if (!last?.departureTimestamp || !ends) return;
    const isCurrent = isStillAsked();
    change({ isLoadingLater: true });
    const timestamp = addMinutes(last.departureTimestamp, 1).toISOString();
    const page = await loadPage({ timestamp, timestampChoice: 'DEPARTURE' });
    if (!isCurrent()) return;
    setState(previous => ({
      ...previous,
      isLoadingLater: false,
      pages: [...previous.pages, ...furtherPage(previous, page)],
      focusRow: routesOf(previous.pages).length,
    }));
  };

  return {
    ...state,
    routes,
    /** When the oldest of the routes were received; undefined without an answer. */
    retrievedAt: pages.length ? Math.min(...pages.map(page => page.retrievedAt)) : undefined,
    hasNoEarlier: pages.length > 1 && !pages[0]!.routes.length,
    hasNoLater: pages.length > 1 && !pages.at(-1)!.routes.length,
    refresh,
    locateAgain,
    loadEarlier,
    loadLater,
  };
};
