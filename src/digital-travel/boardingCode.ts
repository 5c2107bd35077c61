import type { Stop, TravelState } from '@/backend/graphqlOperations';
import type { Screens } from '@/navigation/routeNames';

export interface DigitalTravelDetailsParams {
  /** The card that was boarded with. */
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

/** What the screen of the boarding code opens with; nothing while there is no code to show. */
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
