import { useCallback } from 'react';
import type { Line, Stop } from '@/backend/graphqlOperations';
import { useNavigate } from '@/navigation/navigation';
import { Screens } from '@/navigation/routeNames';

/** The screens that the map and the header of a ride open. */
export const useRideNavigation = (timestamp?: string) => {
  const navigate = useNavigate();
  const openStopOfMap = useCallback(
    (halteNummer: string, stop?: Stop) =>
      navigate({ name: Screens.STOP, params: { halteNummer, stop, timestamp } }),
    [navigate, timestamp],
  );
  /** Goes back if the traveller came from this line. */
  const openLineAt = useCallback(
    ({ number, directionCode, entityNumber }: Line, moment?: string) =>
      navigate(Screens.LINE, {
        number: String(number ?? ''),
        directionCode: directionCode ?? '',
        entityNumber: entityNumber ?? 0,
        timestamp: moment,
      }),
    [navigate],
  );
  return { openStopOfMap, openLineAt };
};
