import { useMemo, useRef } from 'react';
import { contains, pointsBetween, type Bounds, type Size } from './camera';
import { clusterMarkers } from './clusters';
import { Pin } from './MapCanvas';
import { Callout } from './pins/Callout';
import { ClusterPin } from './pins/ClusterPin';
import { ACTIVE_HEIGHT, isActive, StopPin } from './pins/StopPin';
import type { EdgePadding, MapCoordinate, MapMarker, MapViewProps } from './types';

interface Props extends Pick<MapViewProps, 'calloutButtonLabel' | 'onMarkerPressed' | 'onClusterPressed'> {
  markers: MapMarker[];
  area: Bounds;
  zoom: number;
  isZoomedIn: boolean;
  isClustering: boolean;
  /** The id of the marker with an open callout. */
  openId?: string;
  onOpen: (id: string | undefined) => void;
  /** Called with the callout's size around its stop. */
  onCalloutShown: (marker: MapMarker, room: EdgePadding) => void;
}

/** Distance between a callout and the map's edges. */
const EDGE = 8;

/** From this part of the map's width on, labels are placed on the left, where they have room. */
const NARROW = 0.7;

/** If a stop is listed twice, only the first is shown. */
const withoutRepeats = (markers: MapMarker[]) => {
  const ids = new Set<string>();
  return markers.filter(({ id }) => !ids.has(id) && ids.add(id));
};

/** The stops in an area, clustered where they would overlap. */
export const StopPins = ({
  markers,
  area,
  zoom,
  isZoomedIn,
  isClustering,
  openId,
  onOpen,
  onCalloutShown,
  calloutButtonLabel,
  onMarkerPressed,
  onClusterPressed,
}: Props) => {
  // Clusters only change at every half zoom level, so that they don't flicker. The small addition is for rounding
  // errors after the map was moved by the app.
  const step = Math.floor(zoom * 2 + 0.02) / 2;
  const clusters = useMemo(() => {
    const shown = withoutRepeats(markers).filter(marker => isZoomedIn || !marker.showOnlyWhenZoomedIn);
    return clusterMarkers(shown, isClustering ? step : Infinity);
  }, [markers, isClustering, step, isZoomedIn]);

  const press = (id: string) => {
    if (calloutButtonLabel && id !== openId) return onOpen(id);
    onOpen(undefined);
    onMarkerPressed?.(id);
  };

  const [west, , east] = area;
  const open = calloutButtonLabel && markers.find(({ id }) => id === openId);
  const rise = open && isActive(open.state) ? ACTIVE_HEIGHT + 6 : 22;

  const calloutSize = useRef<Size>(undefined);
  /** Android's map reports a press on the callout as one on the stop that it covers. */
  const unlessCovered = (action: () => void) => (at: MapCoordinate) => {
    if (!open || !calloutSize.current) return action();
    const { width, height } = calloutSize.current;
    const { right, up } = pointsBetween(open.coordinate, at, zoom);
    if (Math.abs(right) < width / 2 && up > rise && up < rise + height) press(open.id);
    else action();
  };
  return (
    <>
      {clusters
        .filter(({ coordinate }) => contains(area, coordinate))
        .map(({ key, coordinate, markers: [marker, ...others] }, index) => {
          const tabIndex = index ? -1 : 0;
          if (others.length) {
            const pressCluster = () => onClusterPressed?.([marker, ...others]);
            return (
              <Pin key={key} coordinate={coordinate} level={3} onPress={unlessCovered(pressCluster)}>
                <ClusterPin tabIndex={tabIndex} markers={[marker, ...others]} onPress={pressCluster} />
              </Pin>
            );
          }
          const active = isActive(marker.state);
          return (
            <Pin
              key={key}
              coordinate={coordinate}
              anchor={active ? 'bottom' : 'center'}
              level={active ? 3 : 1}
              onPress={unlessCovered(() => press(marker.id))}
            >
              <StopPin
                tabIndex={tabIndex}
                marker={marker}
                labelSide={coordinate.longitude > west + (east - west) * NARROW ? 'left' : 'right'}
                onPress={press}
              />
            </Pin>
          );
        })}
      {open && (
        <Pin
          key={open.id}
          coordinate={open.coordinate}
          anchor="bottom"
          offset={[0, -rise]}
          level={5}
          onPress={() => press(open.id)}
        >
          <Callout
            marker={open}
            buttonLabel={calloutButtonLabel}
            onPress={() => press(open.id)}
            onLayout={({ nativeEvent: { layout } }) => {
              calloutSize.current = layout;
              const aside = layout.width / 2 + EDGE;
              onCalloutShown(open, {
                top: layout.height + rise + EDGE,
                left: aside,
                right: aside,
                bottom: 0,
              });
            }}
          />
        </Pin>
      )}
    </>
  );
};
