import { useEffect, useImperativeHandle, useMemo, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from 'styled-components/native';
import type { RouteResult } from '@/backend/graphqlOperations';
import { Map, type MapCoordinate, type MapHandle, type MapRegion } from '@/map/MapView';
import type { PanelState } from '@/shared/panelStates';
import { decodePolylineToCoords } from './polyline';
import { frameRoute } from './frameRoute';
import { createPearlCords, hasPolyline } from './pearlCords';

export interface RouteMapCommands {
  /** The zoom stays as it is. */
  moveToUserLocation: (position: MapCoordinate) => void;
}

interface Props {
  ref?: Ref<RouteMapCommands>;
  route: RouteResult;
  panelState: PanelState;
  handlePanDrag: () => void;
}

const EDGE = { top: 32, bottom: 32, left: 32, right: 32 };

/** A whole journey, above the panel that tells it step by step. */
export const RouteMap = ({ ref, route, panelState, handlePanDrag }: Props) => {
  const isInDarkMode = useTheme().name === 'dark';
  const map = useRef<MapHandle>(null);
  const region = useRef<MapRegion>(undefined);
  const [aspect, setAspect] = useState(1);
  const { steps } = route;

  const pearlCords = useMemo(
    () => createPearlCords(steps ?? [], { isInDarkMode, showWalkingCyclingMinutes: false }),
    [steps, isInDarkMode],
  );
  const path = useMemo(
    () =>
      (steps ?? []).filter(hasPolyline).flatMap(step => decodePolylineToCoords(step.polyline).coordinates),
    [steps],
  );

  useEffect(() => {
    const points = frameRoute(path, { panelState, aspect });
    if (points.length) map.current?.fitToCoordinates(points, { edgePadding: EDGE, animated: true });
  }, [path, panelState, aspect]);

  useImperativeHandle(ref, () => ({
    moveToUserLocation: position => {
      if (!region.current) return;
      const { latitudeDelta, longitudeDelta } = region.current;
      map.current?.moveToRegion({ ...position, latitudeDelta, longitudeDelta, animated: true });
    },
  }));

  return (
    // The panel says all of it in words.
    <View
      accessibilityElementsHidden
      importantForAccessibility="no-hide-descendants"
      style={StyleSheet.absoluteFill}
      onLayout={({ nativeEvent: { layout } }) => {
        // A screen below another one measures nothing, and must look the same when it comes back.
        if (layout.width && layout.height) setAspect(layout.height / layout.width);
      }}
    >
      <Map
        ref={map}
        pearlCords={pearlCords}
        style={StyleSheet.absoluteFill}
        onRegionChange={reported => {
          region.current = reported;
        }}
        onPanDrag={handlePanDrag}
      />
    </View>
  );
};
