import { useEffect, useEffectEvent, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { StopTimetableDocument, type StopTimetableFetchReason } from '@/backend/graphqlOperations';
import { useAutoRefreshableQuery } from '@/backend/useAutoRefreshableQuery';
import { getConfig, getRealtimeStopUpdateInterval } from '@/config/remoteConfig';
import { useRetryOnReconnect } from '@/shared/useRetryOnReconnect';
import { isDeparted, isSkipped } from '@/signs/departures';
import { extrapolateDepartures } from '@/signs/extrapolateDepartures';
import { useLiveness } from '@/signs/useLiveness';
import { wait } from '@/utils/wait';
import { useIsLookedAt } from '@/navigation/useIsLookedAt';
import { forgetFirstStop, getFirstStop } from '../firstStop';

interface Options {
  stopId: string;
  /** The chosen time; by default always now. */
  chosen?: Date;
  /** For stops that no longer exist. */
  skip: boolean;
}

/** The departures of a stop, polled while the screen is visible. */
export const useTimetable = ({ stopId, chosen, skip }: Options) => {
  const hasAsked = useRef(false);
  const firstStop = useRef(stopId);
  const [isWaiting, setWaiting] = useState(false);

  const updateInterval = getRealtimeStopUpdateInterval(getConfig());
  const dateOf = (moment = chosen) => (moment ?? new Date()).toISOString();
  const { refresh, stopAutoRefresh, loading, error, data, date } = useAutoRefreshableQuery(
    StopTimetableDocument,
    {
      updateInterval,
      refetchReason: 'INTERVAL',
      skip,
      renewInput: () => ({ date: dateOf() }),
    },
    () => (chosen ? undefined : getFirstStop(stopId)?.timetable.data),
  );

  const request = (
    fetchReason: StopTimetableFetchReason,
    date = dateOf(),
    options?: Parameters<typeof refresh>[1],
  ) => refresh({ input: { stopId, date, fetchReason } }, options);

  const isLookedAt = useIsLookedAt() && !skip;
  const begin = useEffectEvent(() => {
    const answer = chosen ? undefined : getFirstStop(stopId)?.timetable.answer;
    void request(hasAsked.current ? 'FOCUS' : 'INITIAL', dateOf(), { answer });
    hasAsked.current = true;
    forgetFirstStop();
  });
  useEffect(() => {
    if (!isLookedAt) return;
    begin();
    return stopAutoRefresh;
  }, [isLookedAt, stopAutoRefresh]);

  // In a layout effect, so that the old stop's departures never appear under the new name.
  const changeStop = useEffectEvent(() => void request('STOP_CHANGE', dateOf(), { clearData: true }));
  useLayoutEffect(() => {
    if (firstStop.current === stopId) return;
    firstStop.current = stopId;
    changeStop();
  }, [stopId]);

  /** For the refresh button and pull to refresh. */
  const refreshNow = async (fetchReason: StopTimetableFetchReason, showsPlaceholders: boolean) => {
    setWaiting(showsPlaceholders);
    // Lets the placeholders or the pressed button render first.
    await wait(showsPlaceholders ? 100 : 0);
    await request(fetchReason);
    setWaiting(false);
  };

  const { isLive, minutes } = useLiveness(date, Boolean(error), updateInterval);
  useRetryOnReconnect(() => {
    // Without data the error message is shown, which retries by itself.
    if (data && isLookedAt) void request('FOCUS');
  });

  const answered = data?.stopTimetable?.passages;
  const passages = useMemo(() => answered && extrapolateDepartures(answered, minutes), [answered, minutes]);
  // An answer only contains its own day, so yesterday's doesn't tell that no more will come.
  const isUsedUp =
    minutes >= 60 && Boolean(passages?.every(passage => isDeparted(passage) || isSkipped(passage)));
  const isKnown = Boolean(data) && !isUsedUp;

  return {
    passages: passages ?? undefined,
    /** When the departures were received, if they are shown but no longer being refreshed. */
    heldSince: isLive || !isKnown ? undefined : date,
    loading: loading && isLookedAt,
    hasError: Boolean(error) && !isKnown,
    isFetching: isWaiting || (loading && !isKnown && !error),
    refreshNow,
    changeMoment: (date: Date, clearData: boolean) =>
      request('TIMESTAMP_CHANGE', date.toISOString(), { clearData }),
  };
};
