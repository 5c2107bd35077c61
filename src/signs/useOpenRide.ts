import { useCallback } from 'react';
import type { PassageTimes } from '@/backend/graphqlOperations';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { timeOf } from './departures';

export interface RideAtStop {
  rideId: string;
  lineId: string;
  stopId: string;
  planned?: PassageTimes | null;
}

export const useOpenRide = () => {
  const navigate = useNavigate();
  return useCallback(
    ({ planned, ...ride }: RideAtStop) =>
      navigate({
        name: Screens.RIDE,
        params: { mode: 'ride', ...ride, timestamp: timeOf('departure', planned) },
      }),
    [navigate],
  );
};
