import { useImperativeHandle, useMemo, useState } from 'react';
import { Platform, View as Box, type AccessibilityProps } from 'react-native';
import { boundsAround, boundsOfRegion, containsBounds, regionOfBounds, widen } from './camera';
import type { View } from './canvasTypes';
import { drawOnMap } from './style/drawings';
import { MapCanvas } from './MapCanvas';
import { CordPins } from './pins/CordPins';
import { TravellerPin } from './pins/TravellerPin';
import { VehiclePin } from './pins/VehiclePin';
import { StopPins } from './StopPins';
import type { EdgePadding, MapMarker, MapRegion, NativeMapProps, PearlCord } from './types';
import { useCamera } from './useCamera';
import { usePosition } from './usePosition';

/** The operator's whole area, shown if no region is given. */
const everywhere: MapRegion = {
  latitude: 50.525876,
  longitude: 4.477536,
  latitudeDelta: 1,
  longitudeDelta: 1,
};
const noMarkers: MapMarker[] = [];
const noCords: PearlCord[] = [];

const ZOOMED_IN = 14.5;

/**
 * Screen readers on phones skip the map: what it shows is also in lists. In a browser the same property would make it
 * unreachable by keyboard.
 */
const spoken: AccessibilityProps =
  Platform.OS === 'web'
    ? {}
    : {
        accessible: false,
        accessibilityElementsHidden: true,
        importantForAccessibility: 'no-hide-descendants',
      };

/** The map without the app's buttons. */
export const NativeMap = ({
  ref,
  region = everywhere,
  markers = noMarkers,
  pearlCords = noCords,
  vehicle,
  distanceCircles,
  clusteringEnabled = false,
  zoomEnabled = true,
  showCompass = false,
  currentLocationEnabled = false,
  calloutButtonLabel,
  coveredAbove = 0,
  style,
  onRegionChange,
  onPanDrag,
  onMarkerPressed,
  onClusterPressed,
  onZoomLevelChange,
}: NativeMapProps) => {
  /** The area for which pins are rendered. */
  const [laidOut, setLaidOut] = useState<View>();
  const [openId, setOpenId] = useState<string>();
  const [firstBounds] = useState(() => boundsOfRegion(region));
  const position = usePosition(currentLocationEnabled);
  const centre = distanceCircles && (distanceCircles.coordinate ?? position);
  const drawings = useMemo(
    () => drawOnMap(pearlCords, distanceCircles, centre),
    [pearlCords, distanceCircles, centre],
  );

  const { show, reveal, holdCanvas, measure, isMeasured } = useCamera();
  useImperativeHandle(
    ref,
    () => ({
      moveToRegion: target => show({ bounds: boundsOfRegion(target), animated: target.animated }),
      fitToCoordinates: (coordinates, { edgePadding: padding, animated } = {}) => {
        const bounds = boundsAround(coordinates);
        if (bounds) show({ bounds, padding, animated });
      },
      showCallout: setOpenId,
    }),
    [show],
  );

  /**
   * While the map moves, pins are rendered for a larger area than is visible, so that they change less often.
   * Clusters are only recalculated afterwards: a pin that disappears would end the finger's gesture on it.
   */
  const move = ({ bounds, zoom }: View) => {
    if (laidOut && containsBounds(laidOut.bounds, bounds)) return;
    setLaidOut({ bounds: widen(bounds, 0.3), zoom: laidOut?.zoom ?? zoom });
  };

  const rest = ({ bounds, zoom }: View) => {
    setLaidOut({ bounds, zoom });
    onRegionChange?.(regionOfBounds(bounds));
    onZoomLevelChange?.(zoom);
  };

  /** When the callout of a stop at the edge moves the map, that counts as dragging. */
  const makeRoom = ({ coordinate }: MapMarker, room: EdgePadding) => {
    if (!laidOut) return;
    const hasMoved = reveal(laidOut.bounds, coordinate, { ...room, top: room.top + coveredAbove });
    if (hasMoved) onPanDrag?.();
  };

  const isZoomedIn = (laidOut?.zoom ?? 0) >= ZOOMED_IN;
  return (
    <Box {...spoken} style={[{ overflow: 'hidden' }, style]} onLayout={measure}>
      {isMeasured && (
        <MapCanvas
          ref={holdCanvas}
          // A map that comes back shows the same area again.
          firstBounds={laidOut?.bounds ?? firstBounds}
          drawings={drawings}
          isZoomEnabled={zoomEnabled}
          hasCompass={showCompass}
          onMove={move}
          onRest={rest}
          onDrag={() => onPanDrag?.()}
          onPress={() => setOpenId(undefined)}
        >
          {pearlCords.map((cord, index) => (
            <CordPins key={index} cord={cord} isZoomedIn={isZoomedIn} />
          ))}
          {laidOut && (
            <StopPins
              markers={markers}
              area={laidOut.bounds}
              zoom={laidOut.zoom}
              isZoomedIn={isZoomedIn}
              isClustering={clusteringEnabled}
              openId={openId}
              onOpen={setOpenId}
              onCalloutShown={makeRoom}
              calloutButtonLabel={calloutButtonLabel}
              onMarkerPressed={onMarkerPressed}
              onClusterPressed={onClusterPressed}
            />
          )}
          {position && <TravellerPin coordinate={position} />}
          {vehicle && <VehiclePin vehicle={vehicle} />}
        </MapCanvas>
      )}
    </Box>
  );
};
