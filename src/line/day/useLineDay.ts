import { formatISO } from 'date-fns';
import { useMemo, useState } from 'react';
import { useLineQuery, useLineTimetableGridQuery, type LineTimetableGrid } from '@/backend/graphqlOperations';
import { useLastAnswer } from '@/backend/useLastAnswer';
import { useIsLookedAt } from '@/navigation/useIsLookedAt';
import { useReturnFromBackgroundOrFocus } from '@/shared/useReturnFromBackgroundOrFocus';
import { useRetryOnReconnect } from '@/shared/useRetryOnReconnect';
import { safeParseISO, startOfDayInBelgium } from '@/utils/dateUtils';

/** In milliseconds: how long a timetable counts as "now". */
const FRESH = 60_000;

const receiveNow = (grid: LineTimetableGrid) => ({ grid, retrieved: new Date() });

/** A line and its timetable from a moment on, by default from now on. */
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
  const answered = gridAnswer.data?.lineTimetableGrid;
  const received = useMemo(() => answered && receiveNow(answered), [answered]);
  const { grid, retrieved } = useLastAnswer(question, received) ?? {};
  // On another day the line may have been removed, so until its answer arrives only the name is used.
  const line = lineAnswer.loading ? lineAnswer.data?.line : namedLine;
  const isWaiting = (!line && lineAnswer.loading) || (!grid && gridAnswer.loading);

  const refresh = () => {
    if (!lineAnswer.data?.line) lineAnswer.refetch().catch(() => undefined);
    // Changing the moment changes the query, which then fetches by itself.
    if (timestamp) gridAnswer.refetch().catch(() => undefined);
    else setNow(new Date());
  };

  const isLookedAt = useIsLookedAt();
  const catchUp = () => {
    const hasLost = lineAnswer.error || gridAnswer.error;
    if (!hasLost && Date.now() - now.getTime() <= FRESH) return;
    // The timetable of a chosen day stays valid, but its name may change from "Tomorrow" to "Today".
    if (timestamp && !hasLost) setNow(new Date());
    else refresh();
  };
  useReturnFromBackgroundOrFocus(catchUp);
  useRetryOnReconnect(isLookedAt ? catchUp : undefined);

  return {
    date,
    line,
    grid,
    /** Keeps the name in the header while another day loads. */
    namedLine,
    /** When the shown timetable was received, if refreshing it has failed. */
    heldSince: gridAnswer.error && retrieved,
    isLoading: gridAnswer.loading,
    isWaiting,
    // For a line that doesn't exist, the answer is empty.
    hasFailed: !isWaiting && !(line && grid),
    refresh,
    /** Sets the present moment from which the day is shown. */
    leaveAt: setNow,
  };
};
