import { useCallback, useRef, useState, type RefObject } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useIsWide } from '@/shared/useIsWide';
import { edgesBesidePanel } from './edgesBesidePanel';
import { frameAbovePanel } from './frameAbovePanel';
import type { MapCoordinate, MapHandle } from './MapView';

interface Framing {
  /** In degrees: less than this is never shown. */
  least: MapCoordinate;
  isHalfCovered: boolean;
  /** Room at the lower edge, in pixels. */
  bottom?: number;
}

/** Moves a map so that places stand above the panel: the first time at once, from then on with a movement. */
export const useFrameAbovePanel = (map: RefObject<MapHandle | null>) => {
  const hasFramed = useRef(false);
  const [aspect, setAspect] = useState(1);
  // There the panel stands at the left.
  const isWide = useIsWide();

  /** Changes with the map's shape, for which the places have to be framed again. */
  const frame = useCallback(
    (places: MapCoordinate[], { least, isHalfCovered, bottom = 32 }: Framing) => {
      const points = frameAbovePanel(places, { aspect, isHalfCovered: isHalfCovered && !isWide, least });
      if (!points.length) return;
      const edgePadding = { ...edgesBesidePanel(32, isWide), bottom };
      map.current?.fitToCoordinates(points, { edgePadding, animated: hasFramed.current });
      hasFramed.current = true;
    },
    [map, aspect, isWide],
  );

  // A screen below another one measures nothing, and must look the same when it comes back.
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.width && layout.height) setAspect(layout.height / layout.width);
  };

  return { frame, onLayout };
};
