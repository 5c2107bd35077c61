import { useCallback } from 'react';
import type { Stop } from '@/backend/graphqlOperations';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';

/** Opens a stop on top of what is open, so that one can go from stop to stop and back again. */
export const useOpenStop = () => {
  const navigate = useNavigate();
  return useCallback(
    ({ id }: Pick<Stop, 'id'>) => navigate({ name: Screens.STOP, params: { halteNummer: id } }),
    [navigate],
  );
};
