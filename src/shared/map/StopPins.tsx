import { useMemo } from 'react';
import { contains, type Bounds } from './camera';
import { clusterMarkers } from './clusters';
import { Pin } from './MapCanvas';
import { Callout } from './pins/Callout';
import { ClusterPin } from './pins/ClusterPin';
import { ACTIVE_HEIGHT, isActive, StopPin } from './pins/StopPin';
import type { MapMarker, MapViewProps } from './types';

interface Props extends Pick<MapViewProps, 'calloutButtonLabel' | 'onMarkerPressed' | 'onClusterPressed'> {
  markers: MapMarker[];
  area: Bounds;
  zoom: number;
  isZoomedIn: boolean;
  isClustering: boolean;
  /** The marker whose callout shows. */
  openId?: string;
  onOpen: (id: string | undefined) => void;
}

/** A list may name a stop twice: the first one counts. */
const withoutRepeats = (markers: MapMarker[]) => {
  const ids = new Set<string>();
  return markers.filter(({ id }) => !ids.has(id) && ids.add(id));
};

/** The stops within an area, joined where they would overlap. */
export const StopPins = ({
  markers,
  area,
  zoom,
  isZoomedIn,
  isClustering,
  openId,
  onOpen,
  calloutButtonLabel,
  onMarkerPressed,
  onClusterPressed,
}: Props) => {
  // Markers part only at every half step, so that they stay calm while somebody zooms.
  const step = Math.floor(zoom * 2) / 2;
  const clusters = useMemo(() => {
    const shown = withoutRepeats(markers).filter(marker => isZoomedIn || !marker.showOnlyWhenZoomedIn);
    return clusterMarkers(shown, isClustering ? step : Infinity);
  }, [markers, isClustering, step, isZoomedIn]);

  const press = (id: string) => {
    if (calloutButtonLabel && id !== openId) return onOpen(id);
    onOpen(undefined);
    onMarkerPressed?.(id);
  };

  const open = calloutButtonLabel && markers.find(({ id }) => id === openId);
  return (
    <>
      {clusters
        .filter(({ coordinate }) => contains(area, coordinate))
        .map(({ key, coordinate, markers: [marker, ...others] }, index) => {
          const tabIndex = index ? -1 : 0;
          if (others.length) {
            return (
              <Pin key={key} coordinate={coordinate} level={3}>
                <ClusterPin
                  tabIndex={tabIndex}
                  markers={[marker, ...others]}
                  onPress={stops => onClusterPressed?.(stops)}
                />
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
            >
              <StopPin tabIndex={tabIndex} marker={marker} onPress={press} />
            </Pin>
          );
        })}
      {open && (
        <Pin
          coordinate={open.coordinate}
          anchor="bottom"
          offset={[0, isActive(open.state) ? -ACTIVE_HEIGHT - 6 : -22]}
          level={5}
        >
          <Callout marker={open} buttonLabel={calloutButtonLabel} onPress={() => press(open.id)} />
        </Pin>
      )}
    </>
  );
};
