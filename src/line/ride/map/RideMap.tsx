import { useEffect, useEffectEvent, useImperativeHandle, useMemo, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Coordinate, Line, RidesTimetable, Stop } from '@/backend/graphqlOperations';
import { Map, type MapHandle, type MapMarker, type MapVehicle } from '@/map/MapView';
import { useFrameAbovePanel } from '@/map/useFrameAbovePanel';
import { getRealtimeText, isNotServed, isSkipped } from '@/signs/departures';
import { placeOf } from '@/signs/places';
import { useMarkerState } from '@/signs/useMarkerState';
import { t } from '@/utils/translate';
import type { PanelState } from '@/shared/panelStates';
import { cordsOf, findNextStop, placesToShow } from './rideOnMap';

export interface RideMapCommands {
  /** Centres the vehicle and follows it again. */
  recenter: () => void;
}

interface Props {
  ref?: Ref<RideMapCommands>;
  line?: Line | null;
  timetable?: RidesTimetable | null;
  patternActual?: Coordinate[] | null;
  detourPatterns?: Coordinate[][] | null;
  vehicleMarker?: MapVehicle;
  /** The stop from which the ride was opened. */
  focusedStopId?: string;
  panelState: PanelState;
  onPressStop: (id: string, stop?: Stop) => void;
  /** Called when the traveller moves the map away from the vehicle. */
  onShowRecenterButton: () => void;
}

const everywhere = { latitude: 50.525876, longitude: 4.477536, latitudeDelta: 1, longitudeDelta: 1 };
const MIN_AREA = { latitude: 0.0015, longitude: 0.0015 };
/** In points: the height of the notice above the panel when the vehicle has no position. */
const ROOM_FOR_NOTICE = 100;

/** The course of a ride with its stops and vehicle. Follows the vehicle until the traveller moves the map. */
export const RideMap = ({
  ref,
  line,
  timetable,
  patternActual,
  detourPatterns,
  vehicleMarker,
  focusedStopId,
  panelState,
  onPressStop,
  onShowRecenterButton,
}: Props) => {
  const map = useRef<MapHandle>(null);
  const [isFollowing, setFollowing] = useState(true);
  const { frame, onLayout } = useFrameAbovePanel(map);
  const { calculateMarkerState } = useMarkerState();
  const passages = useMemo(() => timetable?.passages ?? [], [timetable]);
  const isRideCancelled = timetable?.isRideCancelled ?? false;
  const hasVehicle = !!vehicleMarker;

  useEffect(() => {
    if (!isFollowing || panelState === 'OPEN') return;
    const places = placesToShow({ passages, vehicle: vehicleMarker, focusedStopId });
    frame(places, {
      minArea: MIN_AREA,
      isHalfCovered: panelState === 'HALF',
      bottom: vehicleMarker ? undefined : ROOM_FOR_NOTICE,
    });
  }, [isFollowing, panelState, passages, focusedStopId, frame, vehicleMarker]);

  const offerToFollow = useEffectEvent(onShowRecenterButton);
  useEffect(() => {
    if (!isFollowing && vehicleMarker) offerToFollow();
  }, [isFollowing, vehicleMarker]);

  useImperativeHandle(ref, () => ({ recenter: () => setFollowing(true) }));

  const pearlCords = useMemo(
    () =>
      passages.length && patternActual
        ? cordsOf({ line, passages, patternActual, detourPatterns: detourPatterns ?? [], isRideCancelled })
        : [],
    [line, passages, patternActual, detourPatterns, isRideCancelled],
  );

  const hasCourse = !!patternActual;
  const markers = useMemo(() => {
    const next = passages[findNextStop(passages)];
    return passages.flatMap((passage): MapMarker[] => {
      const { stop } = passage;
      const coordinate = placeOf(stop);
      if (!stop || !coordinate || (!hasCourse && isSkipped(passage))) return [];
      const isActive = hasVehicle && stop.id === next?.stop?.id;
      return [
        {
          id: stop.id,
          coordinate,
          // If the ride calls at the stop twice, the next call counts.
          label: isActive && next && !isSkipped(next) ? getRealtimeText(next) : undefined,
          state: calculateMarkerState(stop, isActive ? stop : undefined, !isNotServed(passage)),
          animated: isActive,
          calloutTitle: stop.name ?? '',
          calloutSubtitle: stop.id,
          showOnlyWhenZoomedIn: hasCourse && !isActive && stop.id !== focusedStopId,
          showOnPearlcordMarker: hasCourse,
        },
      ];
    });
  }, [passages, hasCourse, hasVehicle, focusedStopId, calculateMarkerState]);

  const openStop = (id: string) =>
    onPressStop(id, passages.find(passage => passage.stop?.id === id)?.stop ?? undefined);

  return (
    <View style={StyleSheet.absoluteFill} onLayout={onLayout}>
      <Map
        ref={map}
        region={everywhere}
        vehicle={vehicleMarker}
        pearlCords={pearlCords}
        markers={markers}
        calloutButtonLabel={t('map_callout_view_stop_button')}
        onPanDrag={() => setFollowing(false)}
        onMarkerPressed={openStop}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
};
