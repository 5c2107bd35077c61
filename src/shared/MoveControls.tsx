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
  /** For so long after a press the same arrow takes no other. */
  pause?: number;
}

const styles = StyleSheet.create({
  column: { justifyContent: 'center' },
  control: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});

/** The arrow keys do what the arrows do, while one of these has the focus. */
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

/** Move something up or down its list, for those who cannot drag it. */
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

/** Covers an item's disabled button, which would swallow a browser's mouse events, so that it can be dragged. */
export const DragSurface = () => <View style={StyleSheet.absoluteFill} />;
