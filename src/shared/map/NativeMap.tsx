import { useCallback, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { View as Box, type LayoutChangeEvent } from 'react-native';
import {
  boundsAround,
  boundsOfRegion,
  clampPadding,
  containsBounds,
  regionOfBounds,
  widen,
  type Bounds,
  type Size,
} from './camera';
import type { CanvasHandle, View } from './canvasTypes';
import { drawOnMap } from './style/drawings';
import { MapCanvas } from './MapCanvas';
import { CordPins } from './pins/CordPins';
import { TravellerPin } from './pins/TravellerPin';
import { VehiclePin } from './pins/VehiclePin';
import { StopPins } from './StopPins';
import type { EdgePadding, MapMarker, MapRegion, NativeMapProps, PearlCord } from './types';
import { usePosition } from './usePosition';

/** The whole network, for a map that is told nothing else. */
const everywhere: MapRegion = {
  latitude: 50.525876,
  longitude: 4.477536,
  latitudeDelta: 1,
  longitudeDelta: 1,
};
const noPadding: EdgePadding = { top: 0, bottom: 0, left: 0, right: 0 };
const noMarkers: MapMarker[] = [];
const noCords: PearlCord[] = [];

const ZOOMED_IN = 14.5;

interface Frame {
  bounds: Bounds;
  padding: EdgePadding;
  animated?: boolean;
}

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
  style,
  onRegionChange,
  onPanDrag,
  onMarkerPressed,
  onClusterPressed,
  onZoomLevelChange,
}: NativeMapProps) => {
  const [size, setSize] = useState<Size>();
  /** The area that has its pins. */
  const [laidOut, setLaidOut] = useState<View>();
  const [openId, setOpenId] = useState<string>();
  const [firstBounds] = useState(() => boundsOfRegion(region));
  const position = usePosition(currentLocationEnabled);
  const drawings = useMemo(
    () => drawOnMap(pearlCords, distanceCircles, distanceCircles?.coordinate ?? position),
    [pearlCords, distanceCircles, position],
  );

  const canvas = useRef<CanvasHandle>(null);
  const awaited = useRef<Frame>(undefined);

  const show = (frame: Frame) => {
    if (!canvas.current || !size) awaited.current = frame;
    else canvas.current.show(frame.bounds, { ...frame, padding: clampPadding(frame.padding, size) });
  };

  /** Whoever asks for a part of the map before it is there, sees that part first. */
  const holdCanvas = useCallback(
    (handle: CanvasHandle | null) => {
      canvas.current = handle;
      if (!handle || !awaited.current || !size) return;
      const { bounds, padding } = awaited.current;
      awaited.current = undefined;
      handle.show(bounds, { padding: clampPadding(padding, size) });
    },
    [size],
  );

  useImperativeHandle(ref, () => ({
    moveToRegion: target =>
      show({ bounds: boundsOfRegion(target), padding: noPadding, animated: target.animated }),
    fitToCoordinates: (coordinates, { edgePadding = noPadding, animated } = {}) => {
      const bounds = boundsAround(coordinates);
      if (bounds) show({ bounds, padding: edgePadding, animated });
    },
    showCallout: setOpenId,
  }));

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

  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.width && layout.height) setSize({ width: layout.width, height: layout.height });
  };

  const isZoomedIn = (laidOut?.zoom ?? 0) >= ZOOMED_IN;
  return (
    <Box style={[{ overflow: 'hidden' }, style]} onLayout={measure}>
      {size && (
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
