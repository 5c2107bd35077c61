import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface LoopProps {
  /** Start and end of each round. */
  opacity?: [from: number, to: number];
  scale?: [from: number, to: number];
  /** Sideways, in points. */
  shift?: [from: number, to: number];
  turn?: [fromDegrees: number, toDegrees: number];
  duration: number;
  /** Goes back the way it came instead of starting anew. */
  goesBack?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}
