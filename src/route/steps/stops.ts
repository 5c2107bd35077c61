import type { Badge, RouteStation, RouteStop } from '@/backend/graphqlOperations';
import type { ClosestStop } from '../guidance/closestStop';

/** One stop or station of a ride, as its row shows it. */
export interface GenericStepStop {
  /** The stop's number; stations have none. */
  id?: string | null;
  label: string;
  /** False when the vehicle does not call here on this trip. */
  isServed: boolean;
  timestamp?: string | null;
  /** Only when the time comes from the vehicle itself; negative when early. */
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

/** Whether the traveller is nearest to this end of the ride, or to one of the stops between. */
export const isClosest = (
  closest: ClosestStop | undefined,
  kind: StopKind,
  place: 'departure' | 'intermediates' | 'arrival',
) => closest?.type === places[kind][place];
