import type {
  RouteplannerInputState,
  RouteplannerInputType,
  RouteplannerLocationItemData,
  RouteSearchParams,
} from '../types';

export interface Fields {
  departure: RouteplannerInputState;
  arrival: RouteplannerInputState;
}

export const emptyField: RouteplannerInputState = { isCurrentLocation: false };
const currentLocation: RouteplannerInputState = { isCurrentLocation: true };

export const holdsPlace = ({ isCurrentLocation, value }: RouteplannerInputState) =>
  isCurrentLocation || value !== undefined;

const fieldWith = (place: RouteplannerLocationItemData): RouteplannerInputState =>
  place.isCurrentLocation
    ? currentLocation
    : {
        isCurrentLocation: false,
        // A removed alias is stored as an empty text.
        textValue: place.alias || place.title,
        value: place.location,
        routeplannerLocationItemData: place,
      };

const nameOf = (type: RouteplannerInputType) => (type === 'DEPARTURE' ? 'departure' : 'arrival');
const otherThan = (type: RouteplannerInputType) => (type === 'DEPARTURE' ? 'arrival' : 'departure');

/**
 * Fills a field. With `clearsOther`, the current location is removed from the other field, since both can't have it.
 */
export const fill = (
  fields: Fields,
  type: RouteplannerInputType,
  place: RouteplannerLocationItemData,
  clearsOther: boolean,
): Fields => {
  const other = fields[otherThan(type)];
  const isCleared = clearsOther && place.isCurrentLocation && other.isCurrentLocation;
  return {
    ...fields,
    ...(isCleared && { [otherThan(type)]: { ...other, isCurrentLocation: false } }),
    [nameOf(type)]: fieldWith(place),
  };
};

export const clear = (fields: Fields, type: RouteplannerInputType): Fields => ({
  ...fields,
  [nameOf(type)]: emptyField,
});

export const swap = ({ departure, arrival }: Fields): Fields => ({ departure: arrival, arrival: departure });

/** An empty departure becomes the current location if that is allowed. */
export const followLocation = (fields: Fields, isReady: boolean): Fields => {
  const { departure, arrival } = fields;
  if (isReady) {
    return departure.textValue === undefined && !departure.isCurrentLocation
      ? { ...fields, departure: currentLocation }
      : fields;
  }
  if (departure.isCurrentLocation) return clear(fields, 'DEPARTURE');
  return arrival.isCurrentLocation ? clear(fields, 'ARRIVAL') : fields;
};

type SearchedMoment = Pick<
  RouteSearchParams,
  'timestamp' | 'timestampChoice' | 'timestampVisualisation' | 'userLastUpdated'
>;

const TIME_IS_KEPT_FOR = 2 * 3_600_000;

export const momentNow = (now: Date): SearchedMoment => ({
  timestamp: now,
  timestampChoice: 'DEPARTURE',
  timestampVisualisation: 'now',
  userLastUpdated: now,
});

/** Resets a time that has passed or was chosen long ago when a new place is chosen. */
export const refreshMoment = (moment: SearchedMoment, now: Date): SearchedMoment => {
  const hasPassed = moment.timestamp < now;
  const isForgotten = now.getTime() - moment.userLastUpdated.getTime() >= TIME_IS_KEPT_FOR;
  if (!hasPassed && !isForgotten) return moment;
  return { ...momentNow(now), userLastUpdated: moment.userLastUpdated };
};

/** The index of the option for a stored value; for unknown values the last one, "or more". */
export const stepFor = (steps: string[], value: number): number => {
  const index = steps.findIndex(step => Number.parseInt(step, 10) === value);
  return index < 0 ? steps.length - 1 : index;
};
