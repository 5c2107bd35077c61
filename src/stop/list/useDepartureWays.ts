import { useCallback } from 'react';
import type { Stop, StopPassage } from '@/backend/graphqlOperations';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { timeOf } from '@/signs/departures';

/** Where the departures of a stop's board lead to. */
export const useDepartureWays = (stopId: string, stop?: Stop | null) => {
  const navigate = useNavigate();
  const openRide = useCallback(
    ({ line, rideId, planned }: StopPassage) =>
      navigate({
        name: Screens.RIDE,
        params: {
          mode: 'ride',
          lineId: line?.id ?? '',
          rideId,
          stopId,
          timestamp: timeOf('departure', planned),
        },
      }),
    [navigate, stopId],
  );
  const openSolutions = useCallback(
    ({ line, planned }: StopPassage) => {
      if (stop && line)
        navigate(Screens.ALTERNATIVE_STOPS, { stop, line, timestamp: timeOf('departure', planned) });
    },
    [navigate, stop],
  );
  return { openRide, openSolutions };
};
