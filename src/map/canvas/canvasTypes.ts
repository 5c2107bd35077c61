import type { FeatureCollection } from 'geojson';
import type { ReactNode, Ref } from 'react';
import type { Bounds } from './camera';
import type { EdgePadding, MapCoordinate } from './types';

/** The visible part of the map. */
export interface View {
  bounds: Bounds;
  zoom: number;
}

export interface CanvasHandle {
  show: (bounds: Bounds, options: { padding?: EdgePadding; animated?: boolean }) => void;
}

export interface MapCanvasProps {
  /** Null while the map isn't ready. */
  ref: Ref<CanvasHandle | null>;
  firstBounds: Bounds;
  drawings: FeatureCollection;
  isZoomEnabled: boolean;
  hasCompass: boolean;
  /** Called continuously while the map moves. */
  onMove: (view: View) => void;
  /** Called after each movement, and once at the start. */
  onRest: (view: View) => void;
  onDrag: () => void;
  /** Not called for presses on a pin. */
  onPress: () => void;
  children: ReactNode;
}

export interface PinProps {
  coordinate: MapCoordinate;
  /** The point of the view that is placed at the coordinate. */
  anchor?: 'center' | 'bottom' | 'left';
  /** Moves the view by this many points. */
  offset?: readonly [x: number, y: number];
  /** Higher levels are drawn on top. */
  level?: number;
  /**
   * What a press on the view does; without it, presses reach what lies below. Only called on Android, with the place
   * that was pressed: elsewhere the touchable in the view is pressed.
   */
  onPress?: (at: MapCoordinate) => void;
  children: ReactNode;
}

export const MAX_ZOOM = 20;
export const MIN_ZOOM = 6;
