import { useCallback } from 'react';
import type { Stop } from '@/backend/graphqlOperations';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';

const isWhole = (stop: Stop | Pick<Stop, 'id'>): stop is Stop => 'name' in stop;

/** Opens a stop on top of what is open, so that one can go from stop to stop and back again. */
export const useOpenStop = () => {
  const navigate = useNavigate();
  return useCallback(
    (stop: Stop | Pick<Stop, 'id'>) => {
      // What is at hand of it shows at once.
      const known = isWhole(stop) ? stop : undefined;
      navigate({ name: Screens.STOP, params: { halteNummer: stop.id, stop: known } });
    },
    [navigate],
  );
};
