import type { TravelState } from '@/backend/graphqlOperations';
import { serverNow } from '@/backend/serverClock';
import { useRerenderInterval } from '@/shared/sharedHooks';
import { useNetworkInfo } from '@/shared/useNetworkInfo';
import { currentBoarding } from './code/currentBoarding';

export interface TravelStateAnswer {
  data?: { travelState?: TravelState | null };
  loading?: boolean;
  error?: Error;
}

/** The travel state as it may be shown. */
export const useCurrentBoarding = ({ data, loading, error }: TravelStateAnswer) => {
  const { isConnected } = useNetworkInfo();
  useRerenderInterval(60_000);
  const isConfirmed = isConnected && !loading && !error;
  return currentBoarding(data?.travelState, { isConfirmed, now: serverNow() });
};
