import { useEffect, useMemo, useReducer, useState } from 'react';
import type { RidesTimetableQuery } from '@/backend/graphqlOperations';
import type { Beacon } from '@/beacons/parseBeacon';
import { getConfig, getVehicleLocationMaxAgeInSeconds } from '@/config/remoteConfig';
import { getInvalidVehicleReason, updateRideWithVehicleData } from '../rideVehicleUtils';
import { useVehicleLocationStream } from '../VehicleEventSource';

export type BannerType = 'ride-not-started' | 'no-location';

interface Sighting {
  answer?: RidesTimetableQuery;
  lastStopId?: string;
}

/** In milliseconds: how long a vehicle may take to be found before a notice appears. */
const GRACE = 3000;

/** The server's answer, updated by the vehicle's own reports. */
export const useLiveRide = (
  rideId: string,
  answer?: RidesTimetableQuery,
  beacon?: Pick<Beacon, 'visibleStop'>,
) => {
  const { data: report } = useVehicleLocationStream(answer?.ridesTimetableV2?.vehicleNumber);
  const [isGraceOver, setGraceOver] = useState(false);
  const [sighting, setSighting] = useState<Sighting>({});
  const [, lookAgain] = useReducer((count: number) => count + 1, 0);

  const reason = getInvalidVehicleReason(rideId, answer, report);
  const vehicle = reason ? undefined : report;
  if (vehicle && (sighting.answer !== answer || sighting.lastStopId !== vehicle.lastStopId)) {
    setSighting({ answer, lastStopId: vehicle.lastStopId });
  }

  // Without new reports, the last one is used until the server's next answer.
  const rideData = useMemo(() => {
    const isSeen = answer && sighting.answer === answer;
    return answer && (beacon || isSeen)
      ? updateRideWithVehicleData(answer, isSeen ? sighting : undefined, beacon)
      : answer;
  }, [answer, sighting, beacon]);

  useEffect(() => {
    if (!answer) return;
    const timer = setTimeout(() => setGraceOver(true), GRACE);
    return () => clearTimeout(timer);
  }, [answer]);

  // Renders again when the last report becomes too old, since no event reports that.
  useEffect(() => {
    if (!report) return;
    const timer = setTimeout(lookAgain, getVehicleLocationMaxAgeInSeconds(getConfig()) * 1000 + 1);
    return () => clearTimeout(timer);
  }, [report]);

  const isYetToStart = reason === 'ride-not-started' && !sighting.answer;
  const bannerType: BannerType | undefined = isYetToStart
    ? 'ride-not-started'
    : !vehicle && isGraceOver
      ? 'no-location'
      : undefined;
  return { rideData, vehicle, bannerType: answer && bannerType };
};
