import type { VehicleResultQuery } from '@/backend/graphqlOperations';
import { toPlace } from '@/signs/places';
import type { UserLocation } from '@/store/location';
import { distanceBetween } from '@/utils/distanceBetween';

/** In metres. */
const NEAR = 1000;
/** In metres per second: as far as a vehicle may have come since its last report. */
const FASTEST = 30;

type Vehicle = NonNullable<VehicleResultQuery['vehicle']>;

/** In milliseconds, when the company answered; NaN if unknown. */
export const ageOfReport = ({ trip, vehicleLocation }: Vehicle) =>
  Date.parse(trip?.passages?.[0]?.serverTime ?? '') - Date.parse(vehicleLocation?.locationTimestamp ?? '');

/** Whether the phone is certainly not in this vehicle: the traveller got off, or is in another one. */
export const isElsewhere = (phone: UserLocation, vehicle: Vehicle) => {
  const location = vehicle.vehicleLocation?.location;
  if (!location) return false;
  const metres = distanceBetween(phone, toPlace(location)) * 1000 - (phone.accuracy ?? 0);
  return metres > NEAR + (FASTEST * Math.max(0, ageOfReport(vehicle))) / 1000;
};
