import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { useAppSelector } from '@/store/hooks';
import { getLocation } from '@/store/location';
import { preferencesSelectors } from '@/store/preferences';
import { t } from '@/utils/translate';
import { Glyph } from '@/shared/Glyph';
import { mdiDirections } from '@/shared/glyphs';
import { LocationButton } from './LocationButton';
import { LocationAlerts, type Obstacle } from './canvas/LocationAlerts';
import { NativeMap } from './canvas/NativeMap';
import type { MapHandle, MapRegion, MapViewProps } from './canvas/types';
import { SafeTouchable } from '@/shared/SafeTouchable';
import { Text } from '@/shared/Text';
import { mayLocate } from '@/store/locationReady';

export type {
  MapCoordinate,
  MapDistanceCircles,
  MapHandle,
  MapMarker,
  MapRegion,
  MapVehicle,
  MarkerState,
  PearlCord,
  PearlCordLabel,
  PearlCordMarker,
} from './canvas/types';

/** In minutes, for the two distance circles. */
export const SHORT_DISTANCE_CIRCLE_WALK_TIME_MINS = 5;
export const LARGE_DISTANCE_CIRCLE_WALK_TIME_MINS = 10;

/** The zoom of the first centring, as a height in degrees; later ones keep the current zoom. */
const DEFAULT_LATITUDE_DELTA = 0.0009;
const DEFAULT_LONGITUDE_DELTA = 0.0005;

const Corner = styled(LocationButton)`
  position: absolute;
  right: 24px;
  bottom: 24px;
`;

const NavigateButton = styled(SafeTouchable)`
  position: absolute;
  left: 24px;
  bottom: 24px;
  min-height: 48px;
  padding: 4px 20px 4px 16px;
  border-radius: 24px;
  flex-direction: row;
  align-items: center;
  gap: 8px;
  background-color: ${({ theme }) => theme.route.map.actionButton.background};
`;

const styles = StyleSheet.create({
  raised: { boxShadow: '0px 2px 8px rgba(0, 0, 0, 0.25)' },
});

const ZoomLevel = styled.View`
  position: absolute;
  top: 0;
  left: 0;
  padding: 4px;
  background-color: white;
  opacity: 0.9;
`;

interface Props extends MapViewProps {
  showCenterUserLocationButton?: boolean;
  /** Adds the button "Open navigation". */
  onNavigatePress?: () => void;
}

/** The map for all screens. Shows the traveller's position if that is allowed. */
export const Map = ({
  ref,
  showCenterUserLocationButton,
  onNavigatePress,
  onRegionChange,
  onPanDrag,
  ...props
}: Props) => {
  const isAllowed = useAppSelector(mayLocate);
  const hasPermission = useAppSelector(preferencesSelectors.hasLocationPermission);
  const showsZoomLevel = useAppSelector(preferencesSelectors.getEnableDebugZoomLevelView);
  const theme = useTheme();
  const map = useRef<MapHandle>(null);
  const region = useRef<MapRegion>(undefined);
  const [isCentered, setCentered] = useState(false);
  const [obstacle, setObstacle] = useState<Obstacle>();
  const [zoomLevel, setZoomLevel] = useState(-1);
  useImperativeHandle(ref, () => map.current!);

  const centerOnTraveller = async () => {
    if (!isAllowed) return setObstacle('not-allowed');
    setCentered(true);
    try {
      const { latitude, longitude } = await getLocation();
      map.current?.moveToRegion({
        latitude,
        longitude,
        latitudeDelta: region.current?.latitudeDelta ?? DEFAULT_LATITUDE_DELTA,
        longitudeDelta: region.current?.longitudeDelta ?? DEFAULT_LONGITUDE_DELTA,
        animated: true,
      });
    } catch {
      setObstacle('not-found');
    }
  };

  return (
    <>
      <NativeMap
        {...props}
        ref={map}
        currentLocationEnabled={isAllowed}
        onRegionChange={reported => {
          region.current = reported;
          onRegionChange?.(reported);
        }}
        onPanDrag={() => {
          setCentered(false);
          onPanDrag?.();
        }}
        onZoomLevelChange={setZoomLevel}
      />
      {showCenterUserLocationButton && (
        <>
          <Corner isUserLocationCentered={isCentered} onPress={centerOnTraveller} />
          <LocationAlerts
            obstacle={obstacle}
            hasPermission={hasPermission}
            onClose={() => setObstacle(undefined)}
            onTryAgain={centerOnTraveller}
          />
        </>
      )}
      {onNavigatePress && (
        <NavigateButton
          accessibilityRole="button"
          activeOpacity={0.7}
          onPress={onNavigatePress}
          style={styles.raised}
        >
          <Glyph name={mdiDirections} color={theme.routeplanner.routeResult.iconOverride} />
          <Text bold>{t('routestep_open_navigation')}</Text>
        </NavigateButton>
      )}
      {showsZoomLevel && (
        <ZoomLevel pointerEvents="none">
          <Text darkBlue>{`Zoom: ${zoomLevel}`}</Text>
        </ZoomLevel>
      )}
    </>
  );
};
