import {
  Camera,
  GeoJSONSource,
  Layer,
  Map,
  Marker,
  type CameraRef,
  type StyleSpecification,
} from '@maplibre/maplibre-react-native';
import { useImperativeHandle, useMemo, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { MAP_ADDRESS } from '@/config/buildConfig';
import { useIsDeepInStack } from '@/navigation/useIsDeepInStack';
import { useFirstPress, usePress } from '@/shared/usePress';
import { MAX_ZOOM, MIN_ZOOM, type CanvasHandle, type MapCanvasProps, type PinProps } from './canvasTypes';
import { drawingLayers } from './style/drawingLayers';
import { buildingLayer, buildingsOf, BUILDINGS_FROM_ZOOM, groundStyle } from './style/groundStyle';
import { TOWN_NAMES } from './style/names';
import { LOWEST_ROAD } from './style/roads';
import { useMapLook } from './style/useMapLook';

/** In points. More than any view on the map needs. */
const ROOM = 320;

const styles = StyleSheet.create({
  point: { width: 1, height: 1 },
  aroundPoint: {
    position: 'absolute',
    left: -ROOM / 2,
    top: -ROOM / 2,
    width: ROOM,
    height: ROOM,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // Like the `hitSlop` of the pins, which Android's map doesn't know.
  slop: { padding: 8 },
});

/**
 * A view at a coordinate of the map. On Android the map reports presses on it, since its own touchables receive no
 * touches.
 */
export const Pin = ({ coordinate, anchor = 'center', offset, level, onPress, children }: PinProps) => {
  const isAndroid = Platform.OS === 'android';
  const press = usePress(useFirstPress(onPress));
  return (
    <Marker
      lngLat={[coordinate.longitude, coordinate.latitude]}
      anchor={anchor}
      offset={offset && [...offset]}
      style={{ zIndex: level }}
      onPress={event => {
        // Else it would also count as a press on the map.
        event.stopPropagation();
        const [longitude, latitude] = event.nativeEvent.lngLat;
        if (isAndroid) press?.({ latitude, longitude });
      }}
    >
      {onPress ? (
        <View
          pointerEvents={isAndroid ? 'none' : 'box-none'}
          style={isAndroid && anchor === 'center' && styles.slop}
        >
          {children}
        </View>
      ) : (
        // The map takes the point for the whole view, so that presses reach what lies below.
        <View pointerEvents="none" style={styles.point}>
          <View style={styles.aroundPoint}>{children}</View>
        </View>
      )}
    </Marker>
  );
};

const LiveMap = ({
  ref,
  firstBounds,
  drawings,
  isZoomEnabled,
  hasCompass,
  onMove,
  onRest,
  onDrag,
  onPress,
  children,
}: MapCanvasProps) => {
  const { palette, language } = useMapLook();
  const camera = useRef<CameraRef>(null);
  const [isReady, setReady] = useState(false);
  const [hasBuildings, setBuildings] = useState(false);

  const ground = useMemo(() => {
    const glyphs = `${MAP_ADDRESS}/map/glyphs/{fontstack}/{range}.pbf`;
    // The two map libraries use different versions of the same type.
    return { ...groundStyle(MAP_ADDRESS, palette, language), glyphs } as StyleSpecification;
  }, [palette, language]);

  useImperativeHandle<CanvasHandle | null, CanvasHandle | null>(
    ref,
    () =>
      isReady
        ? {
            show: (bounds, { padding, animated }) =>
              camera.current?.fitBounds(bounds, { padding, duration: animated ? 500 : 0, easing: 'ease' }),
          }
        : null,
    [isReady],
  );

  return (
    <Map
      style={StyleSheet.absoluteFill}
      mapStyle={ground}
      attribution={false}
      logo={false}
      compass={hasCompass}
      touchRotate={hasCompass}
      touchPitch={false}
      touchZoom={isZoomEnabled}
      doubleTapZoom={isZoomEnabled}
      doubleTapHoldZoom={isZoomEnabled}
      onPress={onPress}
      // Not `onDidFinishLoadingMap`, which waits for the streets.
      onDidFinishLoadingStyle={() => setReady(true)}
      onRegionWillChange={({ nativeEvent }) => nativeEvent.userInteraction && onDrag()}
      onRegionIsChanging={({ nativeEvent }) => onMove(nativeEvent)}
      onRegionDidChange={({ nativeEvent }) => {
        if (nativeEvent.zoom >= BUILDINGS_FROM_ZOOM) setBuildings(true);
        onMove(nativeEvent);
        onRest(nativeEvent);
      }}
    >
      <Camera ref={camera} initialViewState={{ bounds: firstBounds }} minZoom={MIN_ZOOM} maxZoom={MAX_ZOOM} />
      {hasBuildings && (
        <GeoJSONSource id="buildings" data={buildingsOf(MAP_ADDRESS)} tolerance={0.2}>
          <Layer {...buildingLayer(palette)} beforeId={LOWEST_ROAD} />
        </GeoJSONSource>
      )}
      <GeoJSONSource id="drawings" data={drawings} tolerance={0.2}>
        {drawingLayers(palette).map(layer => (
          <Layer key={layer.id} {...layer} beforeId={TOWN_NAMES} />
        ))}
      </GeoJSONSource>
      {children}
    </Map>
  );
};

/**
 * The map on phones. Each takes much memory, above all on iPhones, so only the visible screen and those one step back
 * have theirs. The others get it back before the traveller returns to them.
 */
export const MapCanvas = (props: MapCanvasProps) => !useIsDeepInStack() && <LiveMap {...props} />;
