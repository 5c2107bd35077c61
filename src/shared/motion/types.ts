import type { ReactNode } from 'react';
import type { StyleProp, View, ViewStyle } from 'react-native';

export interface LoopProps {
  /** At the start and the end of each round. */
  opacity?: [from: number, to: number];
  scale?: [from: number, to: number];
  /** Horizontal, in points. */
  shift?: [from: number, to: number];
  turn?: [fromDegrees: number, toDegrees: number];
  duration: number;
  /** Runs backwards after each round instead of restarting. */
  goesBack?: boolean;
  /** In milliseconds, before the first round. */
  delay?: number;
  /** Also moves with reduced motion, as everything that turns does. */
  isNeeded?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export interface SlidingRows {
  /** The ref for the view of each row. */
  rowRef: (id: string) => ((view: View | null) => void) | undefined;
  /** Called right before rows change places or are removed, to animate it. */
  slide: () => void;
}
