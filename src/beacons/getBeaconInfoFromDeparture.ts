import type { BeaconInfo, StopPassage } from '@/backend/graphqlOperations';

/** For a departure whose vehicle isn't in range: the data that the timetable has. */
export const getBeaconInfoFromDeparture = ({ line, rideId, vehicleNumber }: StopPassage): BeaconInfo => ({
  dataSource: 'TIMETABLE',
  line,
  tripId: rideId,
  vehicleNumber: vehicleNumber ?? '',
});
