import { useEffect, useEffectEvent, useImperativeHandle, useMemo, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Stop } from '@/backend/graphqlOperations';
import { useMapStops } from '../useMapStops';
import { Map, type MapCoordinate, type MapHandle, type MapRegion } from '@/map/MapView';
import { useFrameAbovePanel } from '@/map/useFrameAbovePanel';
import { isPresent } from '@/utils/typeGuards';
import { mergeStops } from '../mergeStops';
import { placeOf, toPlace } from '@/signs/places';
import { useMarkerState } from '@/signs/useMarkerState';
import type { PanelState } from '@/shared/panelStates';

export interface StopMapCommands {
  /** Keeps the current zoom. */
  moveToUserLocation: (location: MapCoordinate) => void;
}

interface Props {
  ref?: Ref<StopMapCommands>;
  currentStop?: Stop | null;
  onStopPress: (stop: Stop) => void;
  panelState: PanelState;
  onPanDrag: () => void;
}

/** Used until the stop's position is known. */
const FIRST_PLACE = { latitude: 50.8503396, longitude: 4.3517103 };
const FIRST_REACH = { latitudeDelta: 0.0003, longitudeDelta: 0.00015 };
const MIN_AREA = { latitude: 0.0003, longitude: 0.00015 };

/** In metres. */
const getRadius = () => 750;

/** The stop and others near it, which a press opens. */
export const StopMap = ({ ref, currentStop, onStopPress, panelState, onPanDrag }: Props) => {
  const map = useRef<MapHandle>(null);
  const region = useRef<MapRegion>(undefined);
  const [firstRegion] = useState(() => ({
    ...(placeOf(currentStop) ?? FIRST_PLACE),
    ...FIRST_REACH,
  }));
  const { stops, load, followRegion } = useMapStops({ getRadius, step: 1 / 3 });
  const { calculateMarkerState } = useMarkerState();
  const { frame, onLayout } = useFrameAbovePanel(map);

  const { lt, ln } = currentStop?.coordinate ?? {};
  useEffect(() => {
    if (lt !== undefined && ln !== undefined) load(toPlace({ lt, ln }));
  }, [lt, ln, load]);

  const shown = useMemo(() => (currentStop ? mergeStops([currentStop], stops) : stops), [currentStop, stops]);
  const markers = useMemo(
    () =>
      shown.flatMap(stop => {
        const coordinate = placeOf(stop);
        if (!coordinate) return [];
        const state = calculateMarkerState(stop, currentStop);
        return { id: stop.id, coordinate, state, calloutTitle: stop.name ?? undefined };
      }),
    [shown, currentStop, calculateMarkerState],
  );

  const getShown = useEffectEvent(() => shown);
  useEffect(() => {
    if (!currentStop || panelState === 'OPEN') return;
    const isHalfCovered = panelState === 'HALF';
    const places = (isHalfCovered ? [currentStop] : getShown()).map(placeOf).filter(isPresent);
    frame(places, { minArea: MIN_AREA, isHalfCovered });
  }, [currentStop, panelState, frame]);

  useImperativeHandle(ref, () => ({
    moveToUserLocation: location => {
      if (region.current) map.current?.moveToRegion({ ...region.current, ...location, animated: true });
    },
  }));

  return (
    <View style={StyleSheet.absoluteFill} onLayout={onLayout}>
      <Map
        ref={map}
        region={firstRegion}
        markers={markers}
        onRegionChange={reported => {
          region.current = reported;
          followRegion(reported);
        }}
        onMarkerPressed={id => {
          const pressed = shown.find(stop => stop.id === id);
          if (pressed) onStopPress(pressed);
        }}
        onPanDrag={onPanDrag}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
};
