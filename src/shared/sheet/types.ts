import type { ReactNode, Ref } from 'react';
import type { ViewProps, ViewStyle } from 'react-native';

/** Where the sheet stands, as a fraction between its snap points. `SheetFollower` moves with it. */
export interface SheetIndex {
  readonly value: number;
}

export interface SheetCommands {
  snapToIndex: (index: number) => void;
  close: () => void;
}

export interface SheetProps {
  ref?: Ref<SheetCommands>;
  /** From the lowest to the highest: points, or a share of the room such as "70%". */
  snapPoints: (number | string)[];
  /** In a wide window it stands at the left over the full height, and leaves the map beside it. */
  standsBeside?: boolean;
  /** The snap point at which the sheet opens. */
  index?: number;
  /** Told the snap point where the sheet has come to rest, first when it has opened; -1 once it is closed. */
  onChange?: (index: number) => void;
  onClose?: () => void;
  /** Told when a finger or the mouse takes hold of the sheet and lets it go. */
  onDragChange?: (isDragged: boolean) => void;
  /** Stands above the content and always takes hold of the sheet; may reach out over the sheet's upper edge. */
  renderHandle?: (index: SheetIndex) => ReactNode;
  backgroundStyle?: ViewStyle;
  /** A `SheetScrollView` or a `SheetFlatList`, or plain views that need no scrolling. */
  children?: ReactNode;
}

export interface SheetFollowerProps extends ViewProps {
  index: SheetIndex;
  /** The style for each position. Begin it with 'worklet': phones call it on the thread that draws. */
  styleAt: (index: number) => Pick<ViewStyle, 'opacity' | 'transform'>;
}
