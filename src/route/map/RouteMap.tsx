import { useEffect, useImperativeHandle, useMemo, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from 'styled-components/native';
import type { RouteResult } from '@/backend/graphqlOperations';
import { Map, type MapCoordinate, type MapHandle, type MapRegion } from '@/map/MapView';
import { edgesBesidePanel } from '@/map/edgesBesidePanel';
import { accessibilityProps } from '@/shared/accessibilityProps';
import type { PanelState } from '@/shared/panelStates';
import { useIsWide } from '@/shared/useIsWide';
import { decodePolylineToCoords } from './polyline';
import { frameRoute } from './frameRoute';
import { createPearlCords, hasPolyline } from './pearlCords';

export interface RouteMapCommands {
  /** Keeps the current zoom. */
  moveToUserLocation: (position: MapCoordinate) => void;
  /** Does nothing once there is a route. */
  begin: (region: MapRegion) => void;
}

interface Props {
  ref?: Ref<RouteMapCommands>;
  route?: RouteResult;
  /** Shown until there is a route. */
  firstRegion?: MapRegion;
  /** Undefined if no panel covers the map. */
  panelState?: PanelState;
  handlePanDrag?: () => void;
}

/** The map of a route: behind the panel with its steps, or beside the planner in a wide window. */
export const RouteMap = ({ ref, route, firstRegion, panelState, handlePanDrag }: Props) => {
  const isInDarkMode = useTheme().name === 'dark';
  const map = useRef<MapHandle>(null);
  const region = useRef<MapRegion>(undefined);
  const [aspect, setAspect] = useState(1);
  // In a wide window the panel is beside the route.
  const isWide = useIsWide();
  const steps = route?.steps;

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
    const points = frameRoute(path, { panelState: (!isWide && panelState) || 'CLOSED', aspect });
    const edgePadding = edgesBesidePanel(32, isWide && panelState !== undefined);
    if (points.length) map.current?.fitToCoordinates(points, { edgePadding, animated: true });
  }, [path, panelState, aspect, isWide]);

  useImperativeHandle(ref, () => ({
    moveToUserLocation: position => {
      if (!region.current) return;
      const { latitudeDelta, longitudeDelta } = region.current;
      map.current?.moveToRegion({ ...position, latitudeDelta, longitudeDelta, animated: true });
    },
    begin: first => {
      if (!path.length) map.current?.moveToRegion(first);
    },
  }));

  return (
    // Hidden from screen readers, since the panel has the same information.
    <View
      {...accessibilityProps({ accessibilityElementsHidden: true })}
      style={StyleSheet.absoluteFill}
      onLayout={({ nativeEvent: { layout } }) => {
        // A covered screen has no size; the map must be the same when the screen is visible again.
        if (layout.width && layout.height) setAspect(layout.height / layout.width);
      }}
    >
      <Map
        ref={map}
        region={firstRegion}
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
