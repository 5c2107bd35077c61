import type { VehicleResultQuery } from '@/backend/graphqlOperations';
import { toPlace } from '@/signs/places';
import type { UserLocation } from '@/store/location';
import { distanceBetween } from '@/utils/distanceBetween';

/** In metres. */
const NEAR = 1000;
/** In metres per second: as far as a vehicle may have come since its last report. */
const FASTEST = 30;

/** Whether the phone is certainly not in this vehicle: the traveller got off, or is in another one. */
export const isElsewhere = (
  phone: UserLocation,
  { trip, vehicleLocation }: NonNullable<VehicleResultQuery['vehicle']>,
) => {
  const { location, locationTimestamp } = vehicleLocation ?? {};
  if (!location) return false;
  const metres = distanceBetween(phone, toPlace(location)) * 1000 - (phone.accuracy ?? 0);
  const age = Date.parse(trip?.passages?.[0]?.serverTime ?? '') - Date.parse(locationTimestamp ?? '');
  return metres > NEAR + (FASTEST * Math.max(0, age)) / 1000;
};
