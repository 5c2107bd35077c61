import { useNavigation } from '@react-navigation/native';
import { formatISO } from 'date-fns';
import { useEffect, useEffectEvent, useState } from 'react';
import { useLineQuery, useLineTimetableGridQuery } from '@/backend/graphqlOperations';
import { useLastAnswer } from '@/backend/useLastAnswer';
import { addAppStateListener, getAppState } from '@/device/appState';
import { useNetworkInfo } from '@/shared/useNetworkInfo';
import { useRetryOnReconnect } from '@/shared/useRetryOnReconnect';
import { safeParseISO, startOfDayInBelgium } from '@/utils/dateUtils';

/** For how many milliseconds a timetable still counts as "now". */
const FRESH = 60_000;

/** A line and its timetable from a moment on; without a moment, from now on. */
export const useLineDay = (lineId: string, timestamp?: string) => {
  const [now, setNow] = useState(() => new Date());
  const date = safeParseISO(timestamp, now);

  const lineAnswer = useLineQuery({
    variables: { input: { lineId, timestamp: formatISO(startOfDayInBelgium(date)) } },
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  });
  const gridAnswer = useLineTimetableGridQuery({
    variables: { input: { lineId, date: date.toISOString() } },
    fetchPolicy: 'no-cache',
    notifyOnNetworkStatusChange: true,
  });

  const namedLine = useLastAnswer(lineId, lineAnswer.data?.line);
  const question = `${lineId} ${timestamp}`;
  const grid = useLastAnswer(question, gridAnswer.data?.lineTimetableGrid);
  const retrieved = useLastAnswer(question, gridAnswer.data && now);
  // On another day it may be removed: only its name is sure to stay.
  const line = lineAnswer.loading ? lineAnswer.data?.line : namedLine;
  const isWaiting = (!line && lineAnswer.loading) || (!grid && gridAnswer.loading);

  const refresh = () => {
    if (!lineAnswer.data?.line) lineAnswer.refetch().catch(() => undefined);
    // A new present moment changes the query, which fetches by itself.
    if (timestamp) gridAnswer.refetch().catch(() => undefined);
    else setNow(new Date());
  };

  const navigation = useNavigation();
  const catchUp = () => {
    const isLookedAt = getAppState() === 'active' && navigation.isFocused();
    const hasLost = lineAnswer.error || gridAnswer.error;
    if (!isLookedAt || !(hasLost || Date.now() - now.getTime() > FRESH)) return;
    // A chosen day needs no refresh, but its name may have changed from "Tomorrow" to "Today".
    if (timestamp && !hasLost) setNow(new Date());
    else refresh();
  };
  const comeBack = useEffectEvent(catchUp);
  useEffect(() => {
    const stops = [addAppStateListener(() => comeBack()), navigation.addListener('focus', () => comeBack())];
    return () => stops.forEach(stop => stop());
  }, [navigation]);
  useRetryOnReconnect(useNetworkInfo().isConnected, catchUp);

  return {
    date,
    line,
    grid,
    /** While another day loads, the line keeps its name in the header. */
    namedLine,
    /** When the timetable came, if no newer one did. */
    heldSince: gridAnswer.error && grid ? retrieved : undefined,
    isLoading: gridAnswer.loading,
    isWaiting,
    // A link can name a line that does not exist: then there is an answer, but nothing in it.
    hasFailed: !isWaiting && !(line && grid),
    refresh,
    /** Shows the day from another present moment on. */
    leaveAt: setNow,
  };
};
