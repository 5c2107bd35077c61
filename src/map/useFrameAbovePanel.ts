import { useCallback, useRef, useState, type RefObject } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useIsWide } from '@/shared/useIsWide';
import { edgesBesidePanel } from './edgesBesidePanel';
import { frameAbovePanel } from './frameAbovePanel';
import type { MapCoordinate, MapHandle } from './MapView';

interface Framing {
  /** In degrees: the smallest area that is shown. */
  minArea: MapCoordinate;
  isHalfCovered: boolean;
  /** Free space at the lower edge, in pixels. */
  bottom?: number;
}

/** Fits a map to places above the panel: the first time without animation. */
export const useFrameAbovePanel = (map: RefObject<MapHandle | null>) => {
  const hasFramed = useRef(false);
  const [aspect, setAspect] = useState(1);
  // In a wide window the panel is on the left instead.
  const isWide = useIsWide();

  /** Changes with the map's shape, so that effects fit the map again. */
  const frame = useCallback(
    (places: MapCoordinate[], { minArea, isHalfCovered, bottom = 32 }: Framing) => {
      const points = frameAbovePanel(places, { aspect, isHalfCovered: isHalfCovered && !isWide, minArea });
      if (!points.length) return;
      const edgePadding = { ...edgesBesidePanel(32, isWide), bottom };
      map.current?.fitToCoordinates(points, { edgePadding, animated: hasFramed.current });
      hasFramed.current = true;
    },
    [map, aspect, isWide],
  );

  // A covered screen has no size; the map must be the same when the screen is visible again.
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (layout.width && layout.height) setAspect(layout.height / layout.width);
  };

  return { frame, onLayout };
};
