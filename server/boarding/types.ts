import type { BoardingEventInput } from '@/backend/graphqlOperations';

/** Where somebody got on, and the code that proves it. All moments are milliseconds. */
export interface Boarding {
  at: number;
  code: string;
  /** The vehicle's ride, when the traveller found the vehicle. */
  rideId?: string;
  vehicleNumber?: string;
  stopId?: string;
  /** What was last sent: the same again is no new boarding. */
  sent: Sent;
}

export interface Sent extends Pick<
  BoardingEventInput,
  'boardingType' | 'vehicleNumber' | 'tripId' | 'stopId'
> {
  at: number;
}
