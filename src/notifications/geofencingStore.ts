import type { UnknownAction } from 'redux';
import type { RootState } from '@/store/state';

/**
 * The visits to a stop before the one to get off at: the ride may call there more than once, or the traveller may be there
 * before the followed route begins.
 */
export interface EarlierVisits {
  toCome: number;
  /** Whether the phone is at the stop now; undefined until its position is known. */
  isThere?: boolean;
}

/** A point at which the traveller is told to get off. */
export interface Geofence {
  /** 0 counts as missing. */
  id: number;
  type: 'route' | 'stopNotification';
  area: { latitude: number; longitude: number };
  content: { title: string; message: string };
  pushData?: { vehicleNumber: string; tripId: string; lineId: string };
  /** Only if the first visit isn't always the one to get off at. */
  earlierVisits?: EarlierVisits;
  dateAdded: number;
}

export type NewGeofence = Omit<Geofence, 'dateAdded'>;

interface GeofencingState {
  areas: Geofence[];
}

declare module '@/store/state' {
  interface RootState {
    geofencing: GeofencingState;
  }
}

const initialState: GeofencingState = { areas: [] };

export const addGeofences = (areas: NewGeofence[]) =>
  ({ type: 'geofencing/ADD_GEOFENCES', payload: areas }) as const;
export const setEarlierVisits = (id: number, earlierVisits: EarlierVisits) =>
  ({ type: 'geofencing/SET_EARLIER_VISITS', payload: { id, earlierVisits } }) as const;
export const removeGeofenceById = (id: number) =>
  ({ type: 'geofencing/REMOVE_GEOFENCE_BY_ID', payload: id }) as const;
export const removeActiveRouteGeofences = () =>
  ({ type: 'geofencing/REMOVE_GEOFENCES_BY_TYPE', payload: 'route' }) as const;

type GeofencingAction = ReturnType<
  | typeof addGeofences
  | typeof setEarlierVisits
  | typeof removeGeofenceById
  | typeof removeActiveRouteGeofences
>;

/** Earlier versions may have stored invalid entries. */
const isGeofence = (area: Geofence | null | undefined) => Boolean(area?.id);

/** Existing areas are not replaced. */
const withAreas = (stored: Geofence[], added: NewGeofence[]) => {
  const areas = stored.filter(isGeofence);
  for (const area of Array.isArray(added) ? added : []) {
    if (area?.id && !areas.some(({ id }) => id === area.id)) areas.push({ ...area, dateAdded: Date.now() });
  }
  return areas;
};

export const geofencingReducer = (state = initialState, unknownAction: UnknownAction): GeofencingState => {
  const action = unknownAction as GeofencingAction | { type: 'BOOT' };
  switch (action.type) {
    case 'geofencing/ADD_GEOFENCES':
      return { areas: withAreas(state.areas, action.payload) };
    case 'geofencing/SET_EARLIER_VISITS': {
      const { id, earlierVisits } = action.payload;
      return { areas: state.areas.map(area => (area.id === id ? { ...area, earlierVisits } : area)) };
    }
    case 'geofencing/REMOVE_GEOFENCE_BY_ID':
      return { areas: state.areas.filter(({ id }) => id !== action.payload) };
    case 'geofencing/REMOVE_GEOFENCES_BY_TYPE':
      return { areas: state.areas.filter(({ type }) => type !== action.payload) };
    case 'BOOT':
      return initialState;
    default:
      return state;
  }
};

export const getGeofences = (state: RootState) => state.geofencing.areas;
