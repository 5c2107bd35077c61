import { useCallback } from 'react';
import type { Stop, StopPassage } from '@/backend/graphqlOperations';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';
import { timeOf } from '@/signs/departures';
import { useOpenRide } from '@/signs/useOpenRide';

/** The screens that a stop's departures and lines open. */
export const useBoardNavigation = (stopId: string, stop: Stop | null | undefined, date: Date) => {
  const navigate = useNavigate();
  const openRideAtStop = useOpenRide();
  const openRide = useCallback(
    ({ line, rideId, planned }: StopPassage) =>
      openRideAtStop({ rideId, lineId: line?.id ?? '', stopId, planned }),
    [openRideAtStop, stopId],
  );
  const openSolutions = useCallback(
    ({ line, planned }: StopPassage) => {
      if (stop && line)
        navigate(Screens.ALTERNATIVE_STOPS, { stop, line, timestamp: timeOf('departure', planned) });
    },
    [navigate, stop],
  );
  const openNewStop = () =>
    navigate({
      name: Screens.STOP,
      params: { halteNummer: stop?.redirectId ?? stopId, timestamp: date.toISOString() },
    });
  return { openRide, openSolutions, openNewStop };
};
