import { useEffect, useEffectEvent, useRef } from 'react';
import type { Stop, StopPassage } from '@/backend/graphqlOperations';
import { useIsMarkedFavorite } from '@/profile/favoriteIds';
import { getLocationFailsafe } from '@/store/location';
import { logEvent } from '@/telemetry/analytics';

const nextDepartures = (departures: StopPassage[]) =>
  departures.slice(0, 3).map(({ line, planned, realtime }) => ({
    number: line?.lineGroupId,
    // Misspelt in all reports.
    entitiy: line?.entityNumber,
    direction: line?.directionCode,
    theoreticalTime: planned?.departure,
    ...(realtime?.departure && { realtimeTime: realtime.departure }),
  }));

/** Logs the visited stops, and once the departures that were found. */
export const useStopVisits = (stop?: Stop | null, departures?: StopPassage[]) => {
  const isFavorite = useIsMarkedFavorite('stops', stop?.id);
  const hasSentDepartures = useRef(false);

  const log = async (name: string, { id, name: title }: Stop, facts: object) => {
    const { latitude, longitude } = await getLocationFailsafe();
    const place = { userLatitude: latitude, userLongitude: longitude };
    void logEvent(name, { isFavorite, name: title, halteNummer: id, ...place, ...facts });
  };

  const reportStop = useEffectEvent((id?: string) => {
    if (!stop || !id) return;
    const lineNumbers = stop.lines?.map(({ number }) => number).join(', ') ?? '';
    void log('VIEW_STOP', stop, { lineNumbers });
  });
  useEffect(() => reportStop(stop?.id), [stop?.id]);

  const logDepartures = useEffectEvent((at: Stop, found: StopPassage[]) =>
    log('VIEW_STOP_WITH_DEPARTURES', at, { nextDepartures: nextDepartures(found) }),
  );
  useEffect(() => {
    if (!stop || !departures?.length || hasSentDepartures.current) return;
    hasSentDepartures.current = true;
    void logDepartures(stop, departures);
  }, [stop, departures]);
};
