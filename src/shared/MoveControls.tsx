import { Platform, StyleSheet, View } from 'react-native';
import { Drag, DragDown, DragUp } from './homeIcons';
import { SafeTouchable } from './SafeTouchable';

interface Words {
  accessibilityLabel: string;
  accessibilityHint: string;
}

interface Props {
  up: Words;
  down: Words;
  onIncrement?: () => void;
  onDecrement?: () => void;
  /** In milliseconds: how long an arrow ignores further presses. */
  pause?: number;
}

const styles = StyleSheet.create({
  column: { justifyContent: 'center' },
  control: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', outlineOffset: -4 },
});

/** With the focus on a control, the arrow keys move the item, too. */
const keysOf = ({ onIncrement, onDecrement }: Props) =>
  Platform.OS === 'web'
    ? {
        onKeyDown: (event: KeyboardEvent) => {
          const move = { ArrowUp: onIncrement, ArrowDown: onDecrement }[event.key];
          if (!move) return;
          event.preventDefault();
          move();
        },
      }
    : {};

/** Buttons that move an item in its list, as an alternative to dragging. */
export const MoveControls = (props: Props) => {
  const { up, down, onIncrement, onDecrement, pause } = props;
  const touchable = { accessibilityRole: 'button', disableTimeInMs: pause, style: styles.control } as const;
  return (
    <View {...keysOf(props)} style={styles.column}>
      <SafeTouchable {...touchable} {...up} onPress={onIncrement}>
        <DragUp large />
      </SafeTouchable>
      <View style={styles.control}>
        <Drag large />
      </View>
      <SafeTouchable {...touchable} {...down} onPress={onDecrement}>
        <DragDown large />
      </SafeTouchable>
    </View>
  );
};

/** Covers a disabled button, which would swallow mouse events in a browser, so that its item can be dragged. */
export const DragSurface = () => <View style={StyleSheet.absoluteFill} />;
