import { useEffect, useEffectEvent, useMemo, useRef, useState } from 'react';
import {
  RidesTimetableDocument,
  type RidePassage,
  type RidesTimetableFetchReason,
} from '@/backend/graphqlOperations';
import { useAutoRefreshableQuery } from '@/backend/useAutoRefreshableQuery';
import { useBeaconOf } from '@/beacons/useBeaconOf';
import { useScanning } from '@/beacons/useScanning';
import { getConfig, getRealtimeRideUpdateInterval } from '@/config/remoteConfig';
import { extrapolateRide } from '@/line/extrapolateRide';
import { getHighlightedIndex } from '@/line/nextStop';
import { updateRideWithVehicleData } from '@/line/rideVehicleUtils';
import { useHomeScreenRefresh } from '@/shared/HomeScreenContext';
import { useRetryOnReconnect } from '@/shared/useRetryOnReconnect';
import { isDeparted, isSkipped } from '@/signs/departures';
import { useLiveness } from '@/signs/useLiveness';

/** In milliseconds, until the vehicle counts as not in range. */
const TIMEOUT = 10_000;

const isCalledAt = (passage: RidePassage) => !isSkipped(passage);

interface Ride {
  lineId: string;
  tripId: string;
  vehicleNumber: string;
}

const useIsSilent = (isHeard: boolean) => {
  const [isSilent, setIsSilent] = useState(false);
  useEffect(() => {
    if (isHeard) return;
    const timer = setTimeout(() => setIsSilent(true), TIMEOUT);
    return () => {
      clearTimeout(timer);
      setIsSilent(false);
    };
  }, [isHeard]);
  return isSilent;
};

/** The next stop of a vehicle, from the server and, if it is in range, from its beacon. */
export const useFollowedRide = ({ lineId, tripId, vehicleNumber }: Ride, isLookedAt: boolean) => {
  // A ride that was chosen from the timetable has no vehicle number.
  useScanning('FOLLOW_YOUR_RIDE_WIDGET', Boolean(vehicleNumber));
  const beacon = useBeaconOf(vehicleNumber);
  const hasAsked = useRef(false);
  const updateInterval = getRealtimeRideUpdateInterval(getConfig());
  const { refresh, stopAutoRefresh, loading, error, data, date } = useAutoRefreshableQuery(
    RidesTimetableDocument,
    { updateInterval, refetchReason: 'INTERVAL' },
  );
  const { isLive, minutes } = useLiveness(date, Boolean(error), updateInterval);

  const fetchRide = (fetchReason: RidesTimetableFetchReason) => {
    hasAsked.current = true;
    void refresh({ input: { lineId, tripId, fetchReason, includePattern: false } });
  };
  const begin = useEffectEvent(() => fetchRide(hasAsked.current ? 'FOCUS' : 'INITIAL'));
  useEffect(() => {
    if (!isLookedAt) return;
    begin();
    return stopAutoRefresh;
  }, [isLookedAt, stopAutoRefresh]);
  useHomeScreenRefresh(() => fetchRide('REFRESH_BUTTON'));
  useRetryOnReconnect(() => {
    if (isLookedAt) fetchRide('FOCUS');
  });

  // The beacon's last data is newer than the server's answer, until there is another one.
  const [heard, setHeard] = useState({ data, beacon });
  if (heard.data !== data || (beacon && heard.beacon !== beacon)) setHeard({ data, beacon });

  const isHeard = Boolean(beacon);
  const nextStop = useMemo(() => {
    const ride = data && heard.beacon ? updateRideWithVehicleData(data, undefined, heard.beacon) : data;
    const passages = ride?.ridesTimetableV2?.passages ?? [];
    const isYetToStart = !passages.some(isDeparted);
    const highlighted = getHighlightedIndex(passages);
    // Before the departure, the first stop is shown.
    const index = highlighted < 0 && isYetToStart ? passages.findIndex(isCalledAt) : highlighted;
    return extrapolateRide(passages, minutes, isHeard)[index];
  }, [data, heard, minutes, isHeard]);
  return {
    nextStop,
    beacon,
    isSilent: useIsSilent(isHeard || !vehicleNumber),
    error,
    /** Also while old data is replaced, such as after the phone was in the pocket. */
    isLoading: loading && !error && !(data && (isLive || isHeard)),
    isLive,
    /** When the times were received. */
    date,
    retry: () => fetchRide('ERROR_STATE_REFRESH_BUTTON'),
  };
};
