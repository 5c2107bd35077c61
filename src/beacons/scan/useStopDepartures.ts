import { useEffect, useMemo } from 'react';
import { StopTimetableDocument, type Stop, type StopPassage } from '@/backend/graphqlOperations';
import { useAutoRefreshableQuery } from '@/backend/useAutoRefreshableQuery';
import { getConfig, getRealtimeStopUpdateInterval } from '@/config/remoteConfig';
import { useAppState } from '@/device/useAppState';
import { filterStopDeparturesForDigitalTravel } from '../boardingDepartures';

/** In milliseconds. The departures that were passed in are recent. */
const FIRST_REFRESH = 10_000;

const present = () => ({ date: new Date().toISOString() });

/** The departures that can be boarded at a stop, refreshed while the traveller is choosing. */
export const useStopDepartures = (stop?: Stop, departures?: StopPassage[]) => {
  const isActive = useAppState() === 'active';
  const stopId = stop?.id;
  const { refresh, stopAutoRefresh, data } = useAutoRefreshableQuery(StopTimetableDocument, {
    updateInterval: getRealtimeStopUpdateInterval(getConfig()),
    refetchReason: 'INTERVAL',
    renewInput: present,
    skip: !stopId,
  });

  useEffect(() => {
    if (!stopId || !isActive) return;
    const timer = setTimeout(
      () => void refresh({ input: { stopId, ...present(), fetchReason: 'INTERVAL' } }),
      FIRST_REFRESH,
    );
    return () => clearTimeout(timer);
    // oxlint-disable-next-line react-hooks/exhaustive-deps -- restarts only for another stop or a return to the app
  }, [stopId, isActive]);
  useEffect(() => stopAutoRefresh, [stopId, stopAutoRefresh]);

  const answered = data?.stopTimetable?.passages;
  return useMemo(
    () => (stopId && departures ? filterStopDeparturesForDigitalTravel(answered ?? departures) : undefined),
    [stopId, departures, answered],
  );
};
