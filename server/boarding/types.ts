import type { BoardingEventInput } from '@/backend/graphqlOperations';

/** A boarding with its code. All times are in milliseconds. */
export interface Boarding {
  at: number;
  code: string;
  /** Undefined if the vehicle is unknown. */
  rideId?: string;
  vehicleNumber?: string;
  stopId?: string;
  /** The last input, to recognise a repeated request. */
  sent: Sent;
}

export interface Sent extends Pick<
  BoardingEventInput,
  'boardingType' | 'vehicleNumber' | 'tripId' | 'stopId'
> {
  at: number;
}
