import { useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { AnnouncementsDialog } from '@/announcements/AnnouncementsDialog';
import { allowSleep, keepAwake } from '@/device/keepAwake';
import type { MapVehicle } from '@/map/MapView';
import type { ScreenProps } from '@/navigation/navigation';
import type { PanelState } from '@/shared/panelStates';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { useOpenLine } from '@/signs/useOpenLine';
import { useOpenStop } from '@/signs/useOpenStop';
import { logEvent } from '@/telemetry/analytics';
import { safeParseISO } from '@/utils/dateUtils';
import { t } from '@/utils/translate';
import { isPresent } from '@/utils/typeGuards';
import { extrapolateRide } from './extrapolateRide';
import { RideMap, type RideMapCommands } from './ride/map/RideMap';
import { RidePanel } from './ride/panel/RidePanel';
import { shareButtonOf } from './ride/ShareRideButton';
import { useFollowedVehicle } from './ride/useFollowedVehicle';
import { useLiveRide } from './ride/useLiveRide';
import { useRideTimetable } from './ride/useRideTimetable';
import { useRideNavigation } from './ride/useRideNavigation';
import { useLineAnnouncements } from './useLineAnnouncements';

type Props = ScreenProps<'Ride'>;

/** The key resets the state when a link opens another ride in the same screen. */
export const RideScreen = (props: Props) => <Ride key={props.route.params.rideId} {...props} />;

const Ride = ({ route, navigation }: Props) => {
  const { mode = 'ride', rideId, lineId, vehicleId } = route.params;
  const isFollowed = mode === 'follow_your_ride';
  // A followed ride has no departure stop and is always today.
  const { stopId, timestamp } = isFollowed ? {} : route.params;
  const openStop = useOpenStop();
  const openLine = useOpenLine();
  const { openStopOfMap, openLineAt } = useRideNavigation(timestamp);
  const map = useRef<RideMapCommands>(null);
  const [panelState, setPanelState] = useState<PanelState>('HALF');
  const [showsRecenter, setShowsRecenter] = useState(false);

  const { beacon, tripKey } = useFollowedVehicle(isFollowed ? vehicleId : undefined, route.params.beacon);
  const { line, answer, ...timetable } = useRideTimetable({ mode, lineId, rideId, timestamp }, tripKey);
  // Another vehicle may have taken over the ride, and its passengers. Whoever hears the first one is still in it.
  const successor = beacon ? undefined : answer?.ridesTimetableV2?.vehicleNumber;
  const vehicleNumber = vehicleId && (successor || vehicleId);
  const followed = useMemo(
    () => (isFollowed && vehicleNumber ? { rideId, vehicleNumber } : undefined),
    [isFollowed, rideId, vehicleNumber],
  );
  const { rideData, vehicle, bannerType } = useLiveRide(rideId, answer, beacon);
  const { minutes, heldSince } = timetable;
  const isReporting = Boolean(beacon || vehicle);
  const ride = useMemo(() => {
    const known = rideData?.ridesTimetableV2;
    return known?.passages
      ? { ...known, passages: extrapolateRide(known.passages, minutes, isReporting) }
      : known;
  }, [rideData, minutes, isReporting]);
  const { announcements, unseen, markAllAsRead } = useLineAnnouncements({
    lineId,
    timestamp,
    arrived: answer,
  });

  useEffect(() => {
    keepAwake('ride');
    return () => allowSleep('ride');
  }, []);

  useEffect(() => {
    void (isFollowed
      ? logEvent('VIEW_FOLLOW_YOUR_RIDE', { rideId, vehicleId })
      : logEvent('VIEW_RIDE', { rideId, lineId }));
  }, [isFollowed, rideId, lineId, vehicleId]);

  useLayoutEffect(() => {
    const departure = timestamp ?? answer?.ridesTimetableV2?.passages?.[0]?.planned?.departure;
    const date = isFollowed ? undefined : safeParseISO(departure, new Date());
    const title = t(isFollowed ? 'follow_your_ride_screen_title' : 'ride_title');
    const destination = answer?.ridesTimetableV2?.destination ?? line?.destination;
    navigation.setOptions({
      // The title of the browser's tab.
      title: [title, line?.numberPublic, destination].filter(Boolean).join(' '),
      headerTitle: title,
      headerRight: shareButtonOf({ line, rideId, date, answer }),
    });
  }, [navigation, isFollowed, timestamp, line, rideId, answer]);

  // A vehicle that stands still keeps sending reports: only a new position may move the map.
  const { lt, ln, heading } = vehicle ?? {};
  const vehicleType = line?.travelType === 'tram' ? 'TRAM' : 'BUS';
  const vehicleMarker = useMemo(
    (): MapVehicle | undefined =>
      isPresent(lt) && isPresent(ln) && isPresent(heading)
        ? { latitude: lt, longitude: ln, heading, vehicleType }
        : undefined,
    [lt, ln, heading, vehicleType],
  );

  return (
    <NonCenteredSceneContainer backgroundColor="rideScreen.background">
      <RideMap
        ref={map}
        line={line}
        timetable={ride}
        patternActual={timetable.patternActual}
        detourPatterns={timetable.detourPatterns}
        vehicleMarker={vehicleMarker}
        focusedStopId={vehicle && stopId}
        panelState={panelState}
        onPressStop={openStopOfMap}
        onShowRecenterButton={() => setShowsRecenter(true)}
      />
      <RidePanel
        rideId={rideId}
        line={line}
        announcements={announcements}
        ride={ride}
        error={timetable.error}
        content={timetable.content}
        isLoading={timetable.isLoading}
        heldSince={heldSince}
        bannerType={bannerType}
        showRecenterButton={showsRecenter}
        onRecenterMap={() => {
          map.current?.recenter();
          setShowsRecenter(false);
        }}
        onRefresh={timetable.fetchRide}
        onPanelStateChanged={setPanelState}
        onBack={navigation.goBack}
        onPressStop={openStop}
        onPressLine={openLineAt}
        onPressTimetable={openLine}
        followed={followed}
        isVehicleSeen={Boolean(vehicle)}
      />
      {unseen && line && (
        <AnnouncementsDialog announcements={unseen} line={line} onMarkAllAsRead={markAllAsRead} />
      )}
    </NonCenteredSceneContainer>
  );
};
