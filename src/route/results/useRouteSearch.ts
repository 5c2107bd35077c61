import { addMinutes, subMinutes } from 'date-fns';
import { useEffect, useEffectEvent, useReducer, useRef, useState } from 'react';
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
/** "Now" is searched for again once it is so old. */
const NOW_LASTS = 60_000;

interface Question {
  departure: RouteplannerInputState;
  arrival: RouteplannerInputState;
  params: RouteSearchParams;
  setParams: (params: RouteSearchParams) => void;
}

interface State {
  /** Looking for the traveller, or for journeys. */
  isBusy: boolean;
  /** Nothing while it isn't known where the traveller is. */
  ends?: Ends;
  routes: RouteResult[];
  error?: unknown;
  isLoadingEarlier: boolean;
  isLoadingLater: boolean;
  /** The row that a screen reader is to visit after a page was added. */
  focusRow?: number;
}

const start: State = { isBusy: true, routes: [], isLoadingEarlier: false, isLoadingLater: false };

const step = (state: State, next: (previous: State) => State) => next(state);

const nameOf = ({ isCurrentLocation, textValue }: RouteplannerInputState) =>
  isCurrentLocation ? t('current_location') : textValue;

/**
 * Searches as soon as the fields or the options change. An answer counts only for the question that it was asked for:
 * whatever comes after the next question has been put is dropped.
 */
export const useRouteSearch = ({ departure, arrival, params, setParams }: Question) => {
  const language = useAppSelector(preferencesSelectors.getCurrentLanguage);
  const [state, setState] = useReducer(step, start);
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
      if (isCurrent()) change({ isBusy: false, routes });
    } catch (error) {
      if (!isCurrent()) return undefined;
      if (isToBeIgnored(error)) return change({ isBusy: false });
      logger.error('No routes', error);
      void logEvent('SEARCH_ROUTE_FAILURE');
      change({ isBusy: false, routes: [], error });
    }
    return undefined;
  };

  /** A new question; what is still under way for the last one no longer counts. */
  const ask = () => {
    const number = (question.current += 1);
    return () => question.current === number;
  };

  const begin = async () => {
    const isCurrent = ask();
    const ends = await findEnds(departure, arrival);
    if (!isCurrent()) return;
    if (!ends) {
      change({ isBusy: false });
      return;
    }
    change({ ends });
    await search(ends, isCurrent);
  };

  const [asked, setAsked] = useState({ departure, arrival, params });
  if (asked.departure !== departure || asked.arrival !== arrival || asked.params !== params) {
    setAsked({ departure, arrival, params });
    setState(() => start);
  }
  const beginAgain = useEffectEvent(begin);
  useEffect(() => {
    void beginAgain();
    return () => void (question.current += 1);
  }, [departure, arrival, params]);

  const { ends, routes } = state;

  const refresh = () => {
    if (!ends) return;
    change({ isBusy: true, error: undefined, isLoadingEarlier: false, isLoadingLater: false });
    void search(ends, ask());
  };

  const locateAgain = () => {
    setState(() => start);
    void begin();
  };

  const loadPage = async (changes: Pick<RouteQueryInput, 'timestamp' | 'timestampChoice'>) => {
    const { input } = getRouteSearchVariables(ends!, params, FURTHER_PAGE, language);
    try {
      return await askForRoutes({ input: { ...input, ...changes } });
    } catch (error) {
      logger.error('No further routes', error);
      return [];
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
      routes: [...newRoutes(previous.routes, page), ...previous.routes],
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
      routes: [...previous.routes, ...newRoutes(previous.routes, page)],
      focusRow: previous.routes.length,
    }));
  };

  return { ...state, refresh, locateAgain, loadEarlier, loadLater };
};
