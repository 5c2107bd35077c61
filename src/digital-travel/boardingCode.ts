import type { Stop, TravelState } from '@/backend/graphqlOperations';
import type { Screens } from '@/navigation/routeNames';

export interface DigitalTravelDetailsParams {
  /** The number of the smart card used for boarding. */
  internalPivexNumber: string;
  qrCode: string;
  boardingTimestamp?: string | null;
  boardingStop?: Stop | null;
}

declare module '@/navigation/params' {
  interface KnownParams {
    [Screens.DIGITAL_TRAVEL_DETAILS]: DigitalTravelDetailsParams;
  }
}

/** The parameters of the screen with the boarding code; undefined if there is no code. */
export const boardingCodeOf = (state?: TravelState | null): DigitalTravelDetailsParams | undefined => {
  const { linkedPivexCardNumber, qrCode, boardingTimestamp, context } = state ?? {};
  if (!linkedPivexCardNumber || !qrCode) return undefined;
  return {
    internalPivexNumber: linkedPivexCardNumber,
    qrCode,
    boardingTimestamp,
    boardingStop: context?.boardingStop,
  };
};
