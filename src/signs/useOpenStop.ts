import { useCallback } from 'react';
import type { Stop } from '@/backend/graphqlOperations';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';

const isWhole = (stop: Stop | Pick<Stop, 'id'>): stop is Stop => 'name' in stop;

/** Always opens a new screen, so that the traveller can go back through the stops they have seen. */
export const useOpenStop = () => {
  const navigate = useNavigate();
  return useCallback(
    (stop: Stop | Pick<Stop, 'id'>) => {
      // A completely loaded stop is passed on and shown at once.
      const known = isWhole(stop) ? stop : undefined;
      navigate({ name: Screens.STOP, params: { halteNummer: stop.id, stop: known } });
    },
    [navigate],
  );
};
