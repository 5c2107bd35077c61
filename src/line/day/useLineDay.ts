import { useNavigation } from '@react-navigation/native';
import { formatISO } from 'date-fns';
import { useEffect, useEffectEvent, useState } from 'react';
import { useLineQuery, useLineTimetableGridQuery, type LineTimetableGrid } from '@/backend/graphqlOperations';
import { addAppStateListener, getAppState } from '@/device/appState';
import { safeParseISO, startOfDayInBelgium } from '@/utils/dateUtils';

/** For how many milliseconds a timetable still counts as "now". */
const FRESH = 60_000;

interface Shown {
  question: string;
  grid?: LineTimetableGrid | null;
}

/** A line and its timetable from a moment on; without a moment, from now on. */
export const useLineDay = (lineId: string, timestamp?: string) => {
  const [now, setNow] = useState(() => new Date());
  const [refreshed, setRefreshed] = useState<Shown>();
  const date = safeParseISO(timestamp, now);
  const question = `${lineId} ${timestamp}`;
  if (refreshed && refreshed.question !== question) setRefreshed(undefined);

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

  const line = lineAnswer.data?.line;
  const previous = lineAnswer.previousData?.line;
  // During a refresh the last timetable stays.
  const kept = gridAnswer.loading ? refreshed?.grid : undefined;
  const grid = gridAnswer.data?.lineTimetableGrid ?? kept;
  const isWaiting = (!line && lineAnswer.loading) || (!grid && gridAnswer.loading);

  const refresh = () => {
    if (!line) void lineAnswer.refetch();
    setRefreshed({ question, grid });
    // A new present moment changes the query, which fetches by itself.
    if (timestamp) void gridAnswer.refetch();
    else setNow(new Date());
  };

  const navigation = useNavigation();
  const catchUp = useEffectEvent(() => {
    const isLookedAt = getAppState() === 'active' && navigation.isFocused();
    if (!isLookedAt || Date.now() - now.getTime() <= FRESH) return;
    // A chosen day needs no refresh, but its name may have changed from "Tomorrow" to "Today".
    if (timestamp) setNow(new Date());
    else refresh();
  });
  useEffect(() => {
    const stops = [addAppStateListener(() => catchUp()), navigation.addListener('focus', () => catchUp())];
    return () => stops.forEach(stop => stop());
  }, [navigation]);

  const leaveAt = (moment: Date) => {
    setRefreshed(undefined);
    setNow(moment);
  };

  return {
    date,
    line,
    grid,
    /** While another day loads, the line keeps its name in the header. */
    namedLine: line ?? (lineAnswer.loading && previous?.id === lineId ? previous : undefined),
    isLoading: gridAnswer.loading,
    isWaiting,
    // A link can name a line that does not exist: then there is an answer, but nothing in it.
    hasFailed: !!gridAnswer.error || (!isWaiting && !(line && grid)),
    refresh,
    /** Shows the day from another present moment on, not a new edition of what is there. */
    leaveAt,
  };
};
