import type { FeatureCollection } from 'geojson';
import type { ReactNode, Ref } from 'react';
import type { Bounds } from './camera';
import type { EdgePadding, MapCoordinate } from './types';

/** What can be seen of the map. */
export interface View {
  bounds: Bounds;
  zoom: number;
}

export interface CanvasHandle {
  show: (bounds: Bounds, options: { padding?: EdgePadding; animated?: boolean }) => void;
}

export interface MapCanvasProps {
  /** Held while there is a map to show something on. */
  ref: Ref<CanvasHandle | null>;
  firstBounds: Bounds;
  drawings: FeatureCollection;
  isZoomEnabled: boolean;
  hasCompass: boolean;
  /** Often, while the map moves. */
  onMove: (view: View) => void;
  /** When it has come to rest, and once at the start. */
  onRest: (view: View) => void;
  onDrag: () => void;
  /** On the map itself, not on a pin. */
  onPress: () => void;
  /** Pins. */
  children: ReactNode;
}

export interface PinProps {
  coordinate: MapCoordinate;
  /** Which part of the picture stands on the coordinate. */
  anchor?: 'center' | 'bottom' | 'left';
  /** Points to move it by, after that. */
  offset?: readonly [x: number, y: number];
  /** Pins of a higher level lie on top. */
  level?: number;
  /** Only shows something: presses reach what lies below it. */
  isPassive?: boolean;
  children: ReactNode;
}

/** Closer than a house, the map has nothing more to show. */
export const CLOSEST_ZOOM = 20;
export const FARTHEST_ZOOM = 6;
