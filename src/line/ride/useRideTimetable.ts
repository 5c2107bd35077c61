import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  RidesTimetableDocument,
  useLineQuery,
  type RidesTimetable,
  type RidesTimetableFetchReason,
} from '@/backend/graphqlOperations';
import { getErrorWithCode } from '@/backend/graphqlErrorCodes';
import { useAutoRefreshableQuery } from '@/backend/useAutoRefreshableQuery';
import { useRefetchLost } from '@/backend/useRefetchLost';
import { getConfig, getRealtimeRideUpdateInterval } from '@/config/remoteConfig';
import type { RideScreenParams } from '@/navigation/params';
import { useRetryOnReconnect } from '@/shared/useRetryOnReconnect';
import { useLiveness } from '@/signs/useLiveness';
import { safeParseISO } from '@/utils/dateUtils';
import { useIsLookedAt } from '@/navigation/useIsLookedAt';

export type RideContent = 'loading' | 'failed' | 'timetable';

/** The stops and times of a ride, polled while the screen is visible, and its line. */
export const useRideTimetable = (
  { mode, lineId, rideId, timestamp }: RideScreenParams,
  /** Line and journey as sent by the vehicle's beacon; undefined until it was received. */
  tripKey?: string,
) => {
  const isLookedAt = useIsLookedAt();
  const hasAsked = useRef(false);
  const [courseAnswer, setCourseAnswer] = useState<RidesTimetable>();
  const lineAnswer = useLineQuery({ variables: { input: { lineId } }, fetchPolicy: 'no-cache' });
  const updateInterval = getRealtimeRideUpdateInterval(getConfig());
  const { refresh, stopAutoRefresh, loading, error, data, date } = useAutoRefreshableQuery(
    RidesTimetableDocument,
    {
      updateInterval,
      refetchReason: 'INTERVAL',
      withLayoutAnimations: true,
    },
  );

  useRefetchLost(data, lineAnswer);
  const line = lineAnswer.data?.line;
  const ride = data?.ridesTimetableV2;
  // The course for the map is large and doesn't change, so it is only requested until it has arrived.
  if (ride?.patternActual && ride !== courseAnswer) setCourseAnswer(ride);

  const fetchRide = (fetchReason: RidesTimetableFetchReason) => {
    void refresh({
      input: {
        lineId,
        tripId: rideId,
        fetchReason: hasAsked.current ? fetchReason : 'INITIAL',
        includePattern: !courseAnswer,
        date: timestamp && safeParseISO(timestamp, new Date()).toISOString(),
        // The server removes rides that should be over, which a traveller still in the vehicle needs.
        forceData: mode === 'follow_your_ride' && (!tripKey || rideId.includes(tripKey)),
      },
    });
    hasAsked.current = true;
  };

  const begin = useEffectEvent(() => fetchRide('FOCUS'));
  useEffect(() => {
    if (!isLookedAt) return;
    begin();
    return stopAutoRefresh;
  }, [isLookedAt, stopAutoRefresh]);

  const lastTripKey = useRef(tripKey);
  const followTrip = useEffectEvent(() => {
    if (isLookedAt) fetchRide('BEACON_TRIP_ID_CHANGE');
  });
  useEffect(() => {
    const hadTrip = lastTripKey.current;
    lastTripKey.current = tripKey;
    if (hadTrip && hadTrip !== tripKey) followTrip();
  }, [tripKey]);

  const { isLive, minutes } = useLiveness(date, Boolean(error), updateInterval);
  useRetryOnReconnect(() => {
    // Without data the error message is shown, which retries by itself.
    if (ride && isLookedAt) fetchRide('FOCUS');
  });

  const isWaiting = lineAnswer.loading || (loading && !ride);
  const isOver = getErrorWithCode(error, 'TRIP_NOT_FOUND') !== undefined;
  // For a ride that doesn't exist, the answer is empty.
  const hasFailed = isOver || (!ride && (error !== undefined || !isWaiting));
  const shown = isWaiting ? 'loading' : 'timetable';
  const content: RideContent = hasFailed ? 'failed' : shown;
  return {
    line,
    answer: data,
    error,
    patternActual: courseAnswer?.patternActual,
    detourPatterns: courseAnswer?.detourPatterns,
    isLoading: loading || lineAnswer.loading,
    content,
    /** When the times were received, if they are no longer being refreshed, and how many minutes ago. */
    heldSince: isLive ? undefined : date,
    minutes,
    fetchRide,
  };
};
