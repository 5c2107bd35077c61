import { useCallback, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { clampPadding, moveToShow, type Bounds, type Size } from './camera';
import type { CanvasHandle } from './canvasTypes';
import type { EdgePadding, MapCoordinate } from './types';

interface Frame {
  bounds: Bounds;
  padding?: EdgePadding;
  animated?: boolean;
}

const noPadding: EdgePadding = { top: 0, bottom: 0, left: 0, right: 0 };

/** Moves the map. A request made before the map is ready decides what it shows first. */
export const useCamera = () => {
  const canvas = useRef<CanvasHandle>(null);
  const size = useRef<Size>(undefined);
  const awaited = useRef<Frame>(undefined);
  const [isMeasured, setMeasured] = useState(false);

  const show = useCallback((frame: Frame) => {
    const { bounds, padding = noPadding, animated } = frame;
    if (!canvas.current || !size.current) awaited.current = frame;
    else canvas.current.show(bounds, { padding: clampPadding(padding, size.current), animated });
  }, []);

  /** Returns whether the map had to move. */
  const reveal = useCallback(
    (seen: Bounds, place: MapCoordinate, box: EdgePadding) => {
      const bounds = size.current && moveToShow(seen, size.current, place, box);
      if (bounds) show({ bounds, animated: true });
      return !!bounds;
    },
    [show],
  );

  const holdCanvas = useCallback(
    (handle: CanvasHandle | null) => {
      canvas.current = handle;
      if (!handle || !awaited.current) return;
      show({ ...awaited.current, animated: false });
      awaited.current = undefined;
    },
    [show],
  );

  const measure = useCallback(({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (!layout.width || !layout.height) return;
    size.current = { width: layout.width, height: layout.height };
    setMeasured(true);
  }, []);

  return { show, reveal, holdCanvas, measure, isMeasured };
};
