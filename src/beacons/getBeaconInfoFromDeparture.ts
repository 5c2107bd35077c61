import type { BeaconInfo, StopPassage } from '@/backend/graphqlOperations';

/** What is known of a vehicle that stands in the timetable but is not heard. */
export const getBeaconInfoFromDeparture = ({ line, rideId, vehicleNumber }: StopPassage): BeaconInfo => ({
  dataSource: 'TIMETABLE',
  line,
  tripId: rideId,
  vehicleNumber: vehicleNumber ?? '',
});
