import type { ReactNode, Ref } from 'react';
import type { ViewProps, ViewStyle } from 'react-native';

/** The sheet's position as a fractional index of its snap points, for `SheetFollower`. */
export interface SheetIndex {
  readonly value: number;
}

export interface SheetCommands {
  snapToIndex: (index: number) => void;
  close: () => void;
}

export interface SheetProps {
  ref?: Ref<SheetCommands>;
  /** From the lowest to the highest: points, or a percentage of the available height such as "70%". */
  snapPoints: (number | string)[];
  /** In a wide window the sheet is on the left at full height, beside the map. */
  standsBeside?: boolean;
  /** The initial snap point. */
  index?: number;
  /** Called with the index after each movement, also after opening; -1 is closed. */
  onChange?: (index: number) => void;
  onClose?: () => void;
  /** Called when the traveller starts and stops dragging the sheet. */
  onDragChange?: (isDragged: boolean) => void;
  /** Above the content; always moves the sheet. May extend beyond its upper edge. */
  renderHandle?: (index: SheetIndex) => ReactNode;
  backgroundStyle?: ViewStyle;
  /** A `SheetScrollView` or `SheetFlatList`, or views that don't scroll. */
  children?: ReactNode;
}

export interface SheetFollowerProps extends ViewProps {
  index: SheetIndex;
  /** The style for each position. Must start with 'worklet', since phones call it on the UI thread. */
  styleAt: (index: number) => Pick<ViewStyle, 'opacity' | 'transform'>;
}
