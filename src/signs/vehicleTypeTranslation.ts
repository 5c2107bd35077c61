import type { Transport, TravelType } from '@/backend/graphqlOperations';
import { t, type TextKey } from '@/utils/translate';

const vehicles: Partial<Record<string, TextKey>> = {
  bus: 'bus',
  kelbo: 'onDemandBus',
  metro: 'metro',
  tram: 'tram',
  trein: 'train',
};

const transports: Partial<Record<string, TextKey>> = {
  TRAIN: 'train',
  METRO: 'metro',
  TRAM: 'tram',
  BIKE: 'bicycle',
  SHARED_BIKE_SCOOTER: 'shared_scooter_and_bicycle',
};

/** The word for a line's type of vehicle, for use in sentences; undefined for unknown types. */
export const translateVehicleType = (travelType?: TravelType | null) => {
  const key = vehicles[travelType ?? ''];
  return key ? t(key) : '';
};

/** The word for the vehicle of a step in a planned route. */
export const translateRouteTransport = (transport?: Transport | null) =>
  t(transports[transport ?? ''] ?? 'bus');
