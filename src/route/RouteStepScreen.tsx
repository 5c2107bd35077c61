import { useEffect, useMemo, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useTheme } from 'styled-components/native';
import type { ScreenProps } from '@/navigation/navigation';
import { Map, type MapHandle } from '@/map/MapView';
import { NonCenteredSceneContainer } from '@/shared/SceneContainer';
import { createPearlCords, hasPolyline } from './map/pearlCords';
import { decodePolylineToCoords, openStepInMaps } from './map/polyline';

const EDGE = { top: 64, bottom: 64, left: 64, right: 64 };

/** The map of a single step on foot or by bicycle. */
export const RouteStepScreen = ({ route }: ScreenProps<'ROUTE_STEP'>) => {
  const { step } = route.params;
  const isInDarkMode = useTheme().name === 'dark';
  const map = useRef<MapHandle>(null);
  const polyline = hasPolyline(step) ? step.polyline : undefined;

  const pearlCords = useMemo(
    () => createPearlCords([step], { isInDarkMode, showWalkingCyclingMinutes: true }),
    [step, isInDarkMode],
  );
  useEffect(() => {
    if (!polyline) return;
    map.current?.fitToCoordinates(decodePolylineToCoords(polyline).coordinates, { edgePadding: EDGE });
  }, [polyline]);

  return (
    <NonCenteredSceneContainer>
      <Map
        ref={map}
        pearlCords={pearlCords}
        showCenterUserLocationButton
        onNavigatePress={() => void openStepInMaps(step)}
        style={StyleSheet.absoluteFill}
      />
    </NonCenteredSceneContainer>
  );
};
