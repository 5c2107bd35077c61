import type { Badge, RouteStation, RouteStop } from '@/backend/graphqlOperations';
import type { ClosestStop } from '../guidance/closestStop';

/** A stop or station in the list of steps. */
export interface GenericStepStop {
  /** The stop's id; stations have none. */
  id?: string | null;
  label: string;
  /** False if the vehicle doesn't call here on this ride. */
  isServed: boolean;
  timestamp?: string | null;
  /** Only with live data; negative if the vehicle is early. */
  delayInMinutes?: number;
  accessibilityLabel: string;
  accessibilityHint?: string;
  badges?: Badge[] | null;
  accessibilityIcons?: string[] | null;
}

export type StopKind = 'stop' | 'station';

interface Spoken {
  accessibilityLabel: string;
  accessibilityHint?: string;
}

const fromPlace = (place: RouteStop | RouteStation | null | undefined, spoken: Spoken) => ({
  ...spoken,
  label: place?.name ?? '',
  isServed: true,
  timestamp: place?.timestamp,
  delayInMinutes: place?.isRealtime ? (place.delayInMins ?? undefined) : undefined,
});

export const fromStop = (stop: RouteStop | null | undefined, spoken: Spoken): GenericStepStop => ({
  ...fromPlace(stop, spoken),
  id: stop?.stopId,
  isServed: stop?.isServed ?? true,
  badges: stop?.badges,
  accessibilityIcons: stop?.accessibility,
});

export const fromStation = (station: RouteStation | null | undefined, spoken: Spoken): GenericStepStop =>
  fromPlace(station, spoken);

const places = {
  stop: { departure: 'departureStop', intermediates: 'intermediateStops', arrival: 'arrivalStop' },
  station: {
    departure: 'departureStation',
    intermediates: 'intermediateStations',
    arrival: 'arrivalStation',
  },
} as const;

/** Whether the traveller is nearest to this end of the ride or to one of the intermediate stops. */
export const isClosest = (
  closest: ClosestStop | undefined,
  kind: StopKind,
  place: 'departure' | 'intermediates' | 'arrival',
) => closest?.type === places[kind][place];
