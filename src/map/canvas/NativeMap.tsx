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

/** The whole network, for a map that is told nothing else. */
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
 * A screen reader passes a phone's map by: what it shows stands in lists as well. In the browser the same would take it
 * from everybody who uses a keyboard.
 */
const spoken: AccessibilityProps =
  Platform.OS === 'web'
    ? {}
    : {
        accessible: false,
        accessibilityElementsHidden: true,
        importantForAccessibility: 'no-hide-descendants',
      };

/** The map itself, without what the app lays over it. */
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
  /** The area that has its pins. */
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
   * While the map moves, pins are laid out for more than can be seen, so that this is seldom done again. They part and
   * join only afterwards: a finger that holds the map by a pin would let go of it when the pin went.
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

  /** A stop at the edge has moved the map by a press, which counts as if it had been dragged. */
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
          firstBounds={firstBounds}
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
