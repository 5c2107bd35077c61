import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { FavoriteRouteFragmentFragment, Location } from '@/backend/graphqlOperations';
import { announceForAccessibility } from '@/device/screenReader';
import { useProfile } from '@/profile/useProfile';
import type { ScreenParams } from '@/navigation/params';
import type { Screens } from '@/navigation/routeNames';
import { getState } from '@/store/storeRef';
import { useAppDispatch } from '@/store/hooks';
import { isLocationReady, mayLocate, useIsLocationReady } from '@/store/locationReady';
import { logEvent } from '@/telemetry/analytics';
import { t } from '@/utils/translate';
import '../params';
import { TRANSFER_STEPS, WALK_DISTANCE_STEPS_V2 } from '../routeplannerConstants';
import {
  getCurrentLocationOption,
  mapFavLocationToRouteplannerLocationItemData,
  mapRouteArrivalToRouteplannerLocationItemData,
  mapRouteDepartureToRouteplannerLocationItemData,
} from '../routeplannerMappers';
import {
  addRecentLocation,
  setSelectedTransfersIndex,
  setSelectedTransports,
  setSelectedWalkingDistanceIndex,
} from '../store';
import type { RecentRoute, RouteplannerInputType, RouteplannerLocationItemData } from '../types';
import { clear, emptyField, fill, followLocation, holdsPlace, stepFor, swap, type Fields } from './fields';
import { useSearchParams } from './useSearchParams';

/** In milliseconds, until the screen reader has read the button. */
const ANNOUNCE_AFTER = 200;

interface Entry {
  /** Adds the place to the recent ones. */
  isRecent: boolean;
  clearsOther: boolean;
}

const chosen: Entry = { isRecent: true, clearsOther: true };
const partOfRoute: Entry = { isRecent: false, clearsOther: false };

type Options = Partial<Record<'maxWalkDistance' | 'transfers', number | null>> &
  Pick<FavoriteRouteFragmentFragment, 'transports'>;

/** The state of the planner's fields and the functions that change it. */
export const usePlanner = (wishes: ScreenParams[typeof Screens.ROUTEPLANNER]) => {
  const dispatch = useAppDispatch();
  const isReady = useIsLocationReady();
  const profile = useProfile().data?.profile;
  const { params, setParams, resetTime } = useSearchParams();
  const [fields, setFields] = useState<Fields>(() => ({
    departure: { isCurrentLocation: mayLocate(getState()) },
    arrival: emptyField,
  }));
  const [isLocationAsked, setLocationAsked] = useState(false);

  const [wasReady, setWasReady] = useState<boolean>();
  if (wasReady !== isReady) {
    setWasReady(isReady);
    setFields(previous => followLocation(previous, isReady));
  }

  const enter = (
    type: RouteplannerInputType,
    place: RouteplannerLocationItemData,
    { isRecent, clearsOther }: Entry,
  ) => {
    // Read now, since the permission may just have been given on the search screen.
    if (place.isCurrentLocation && !isLocationReady(getState())) {
      setLocationAsked(true);
      return;
    }
    setFields(previous => fill(previous, type, place, clearsOther));
    resetTime();
    if (!isRecent || place.isCurrentLocation) return;
    const { id, title, alias, location, type: kind } = place;
    dispatch(
      addRecentLocation({ id, isCurrentLocation: false, textValue: title, alias, location, type: kind }),
    );
  };

  const enterFavoriteLocation = (place: Location) => {
    setFields(previous => clear(previous, 'DEPARTURE'));
    resetTime();
    if (mayLocate(getState()))
      enter('DEPARTURE', getCurrentLocationOption(), { isRecent: false, clearsOther: true });
    enter('ARRIVAL', mapFavLocationToRouteplannerLocationItemData(place), chosen);
  };

  const enterRoute = (
    { transports, maxWalkDistance, transfers }: Options,
    departure: RouteplannerLocationItemData,
    arrival: RouteplannerLocationItemData,
  ) => {
    if (transports?.length) dispatch(setSelectedTransports(transports));
    if (maxWalkDistance) {
      dispatch(setSelectedWalkingDistanceIndex(stepFor(WALK_DISTANCE_STEPS_V2, maxWalkDistance)));
    }
    if (transfers) dispatch(setSelectedTransfersIndex(stepFor(TRANSFER_STEPS, transfers)));
    resetTime();
    enter('DEPARTURE', departure, partOfRoute);
    enter('ARRIVAL', arrival, partOfRoute);
  };

  const enterFavoriteRoute = (route: FavoriteRouteFragmentFragment) => {
    void logEvent('PRESS_FAVORITED_ROUTE');
    enterRoute(
      route,
      mapRouteDepartureToRouteplannerLocationItemData(route),
      mapRouteArrivalToRouteplannerLocationItemData(route),
    );
  };

  const enterRecentRoute = (route: RecentRoute) => {
    void logEvent('PRESS_RECENT_ROUTE');
    enterRoute(route, route.departure, route.arrival);
  };

  /** Each press on a card creates a new object, so that the same card works again. */
  const followed = useRef<typeof wishes>(undefined);
  const follow = useEffectEvent(() => {
    const { idOfFavLocation, idOfFavRoute, favLocation } = wishes ?? {};
    const needsProfile = idOfFavLocation !== undefined || idOfFavRoute !== undefined;
    if (followed.current === wishes || (needsProfile && !profile)) return;
    followed.current = wishes;
    const place =
      idOfFavLocation === undefined
        ? favLocation
        : profile?.locations?.find(({ id }) => id === idOfFavLocation);
    if (place) enterFavoriteLocation(place);
    const route = profile?.routes?.find(({ id }) => id === idOfFavRoute);
    if (route) enterFavoriteRoute(route);
  });
  const hasProfile = Boolean(profile);
  // oxlint-disable-next-line react/set-state-in-effect -- the card's options are stored at the same time
  useEffect(() => follow(), [wishes, hasProfile]);

  return {
    ...fields,
    params,
    setParams,
    isComplete: holdsPlace(fields.departure) && holdsPlace(fields.arrival),
    /** The field that is filled by a place from the lists. */
    nextField: holdsPlace(fields.departure) ? ('ARRIVAL' as const) : ('DEPARTURE' as const),
    isLocationAsked,
    stopAskingForLocation: () => setLocationAsked(false),

    choose: (type: RouteplannerInputType, place: RouteplannerLocationItemData) => enter(type, place, chosen),
    chooseFromList(place: RouteplannerLocationItemData) {
      if (!holdsPlace(fields.departure)) enter('DEPARTURE', place, chosen);
      else if (!holdsPlace(fields.arrival)) enter('ARRIVAL', place, chosen);
    },
    enterRecentRoute,
    clear: (type: RouteplannerInputType) => setFields(previous => clear(previous, type)),
    swap() {
      setFields(swap);
      setTimeout(
        () => announceForAccessibility(t('acc_routeplanner_switched_departure_arrival')),
        ANNOUNCE_AFTER,
      );
    },
  };
};
