import { useRef, type ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import DragList, { type DragListRenderItemInfo } from 'react-native-draglist';
import styled from 'styled-components/native';
import { hapticStartDrag } from './haptics';
import type { SlidingRows } from './motion/types';
import { useSlidingRows } from './useSlidingRows';
import { Touchable } from './Touchable';
import { useLatestCallback } from './useLatestCallback';

/** The callbacks of an item's buttons. */
export interface Moves {
  onIncrement: () => void;
  onDecrement: () => void;
  onRemove: () => void;
}

interface Props<Item> {
  items: Item[];
  onChange: (items: Item[]) => void;
  renderItem: (item: Item, moves: Moves) => ReactElement;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** The list is inside a scroll view, which `onHold` has to lock while an item is dragged. */
  isNested?: boolean;
  onHold?: (isHeld: boolean) => void;
  /** Shared with what is around the list, so that it slides together with the items. */
  rows?: SlidingRows;
}

/** The dragged item is above the others. */
const lifted = { borderRadius: 8, boxShadow: '0px 6px 20px rgba(0, 0, 0, 0.35)' } as const;

const keyOf = ({ id }: { id: string }) => id;

const moved = <Item,>(items: Item[], from: number, to: number) => {
  const item = items[from];
  if (!item || to < 0 || to >= items.length) return items;
  return items.toSpliced(from, 1).toSpliced(to, 0, item);
};

/** With a background, since items overlap while one is dragged. */
const Row = styled(Touchable)`
  background-color: ${({ theme }) => theme.screen.background};
`;

/** A list that can be sorted by dragging after a long press, by buttons and by the arrow keys. */
export const SortableList = <Item extends { id: string }>({
  items,
  onChange,
  renderItem,
  contentContainerStyle,
  isNested = false,
  onHold,
  rows,
}: Props<Item>) => {
  const own = useSlidingRows(items);
  const { rowRef, slide } = rows ?? own;
  const isDragging = useRef(false);
  const move = useLatestCallback((id: string, by: 1 | -1) => {
    const from = items.findIndex(item => item.id === id);
    const next = moved(items, from, from + by);
    if (next === items) return;
    slide();
    onChange(next);
  });
  const remove = useLatestCallback((id: string) => {
    slide();
    onChange(items.filter(item => item.id !== id));
  });

  // A stable function, so that a move only renders the items that have changed places.
  const renderRow = useLatestCallback(
    ({ item, isActive, onDragStart, onDragEnd }: DragListRenderItemInfo<Item>) => (
      <Row
        ref={rowRef(item.id)}
        accessible={false}
        tabIndex={-1}
        activeOpacity={1}
        delayLongPress={200}
        onLongPress={() => {
          hapticStartDrag();
          onDragStart();
          onHold?.(true);
        }}
        // Browsers also send this when the drag begins, just before `isDragging` is set.
        onPressOut={() =>
          setTimeout(() => {
            onDragEnd();
            if (!isDragging.current) onHold?.(false);
          }, 0)
        }
        style={isActive && lifted}
      >
        {renderItem(item, {
          onIncrement: () => move(item.id, -1),
          onDecrement: () => move(item.id, 1),
          onRemove: () => remove(item.id),
        })}
      </Row>
    ),
  );

  return (
    <DragList
      data={items}
      keyExtractor={keyOf}
      renderItem={renderRow}
      onReordered={(from, to) => onChange(moved(items, from, to))}
      onDragBegin={() => {
        isDragging.current = true;
      }}
      onDragEnd={() => {
        isDragging.current = false;
        onHold?.(false);
      }}
      scrollEnabled={!isNested}
      containerStyle={!isNested && { flex: 1 }}
      contentContainerStyle={contentContainerStyle}
    />
  );
};
