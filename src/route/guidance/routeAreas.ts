import type { AppThunk } from '@/store/state';
import type { RouteResult } from '@/backend/graphqlOperations';
import { t } from '@/utils/translate';
import { addGeofences, removeActiveRouteGeofences, type NewGeofence } from '@/notifications/geofencingStore';
import { decodePolylineToCoords } from '../map/polyline';

/** At least 1, since an id of 0 counts as missing. */
const randomId = () => 1 + Math.floor(Math.random() * Number.MAX_SAFE_INTEGER);

/** One area for the last stop of each ride by bus or tram. Trains and metros announce their stations themselves. */
const areasOf = (route: RouteResult): NewGeofence[] =>
  (route.steps ?? []).flatMap(step => {
    if ((step.__typename !== 'BusStep' && step.__typename !== 'TramStep') || !step.polyline) return [];
    const { coordinates, arrival } = decodePolylineToCoords(step.polyline);
    if (coordinates.length < 2 || !arrival) return [];
    const content = { title: t('get_off_the_bus_title'), message: t('get_off_the_bus_description') };
    return [{ id: randomId(), type: 'route', content, area: arrival }];
  });

/** Replaces the areas of the previous route. */
export const addGeofencesForActiveRoute =
  (route: RouteResult): AppThunk =>
  dispatch => {
    dispatch(removeActiveRouteGeofences());
    dispatch(addGeofences(areasOf(route)));
  };
