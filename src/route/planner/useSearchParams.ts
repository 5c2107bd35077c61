import { useCallback, useMemo, useState } from 'react';
import { useAppSelector } from '@/store/hooks';
import { getSelectedTransports, getTransfers, getWalkDistance, getWalkingSpeed } from '../store';
import type { RouteSearchParams } from '../types';
import { momentNow, refreshMoment } from './fields';

/** The time, which is state of the screen, and the stored options. */
export const useSearchParams = () => {
  const [moment, setMoment] = useState(() => momentNow(new Date()));
  const transports = useAppSelector(getSelectedTransports);
  const transfers = useAppSelector(getTransfers);
  const maxWalkDistance = useAppSelector(getWalkDistance);
  const walkingSpeed = useAppSelector(getWalkingSpeed);

  const params = useMemo(
    (): RouteSearchParams => ({ ...moment, transports, transfers, maxWalkDistance, walkingSpeed }),
    [moment, transports, transfers, maxWalkDistance, walkingSpeed],
  );
  const setParams = useCallback(
    ({ timestamp, timestampVisualisation, timestampChoice }: RouteSearchParams) =>
      setMoment({ timestamp, timestampVisualisation, timestampChoice, userLastUpdated: new Date() }),
    [],
  );
  const resetTime = useCallback(() => setMoment(previous => refreshMoment(previous, new Date())), []);
  return { params, setParams, resetTime };
};
