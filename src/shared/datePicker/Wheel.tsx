import { useEffect, useReducer, useRef, useState } from 'react';
import {
  Platform,
  ScrollView,
  View,
  type AccessibilityActionEvent,
  type GestureResponderEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ViewStyle,
} from 'react-native';
import { accessibilityProps } from '../accessibilityProps';
import { fixedLetters } from '../styleUtil';
import { Text } from '../Text';
import { memoised } from '../memoised';
import { PressArea } from '../Touchable';

export const ROW_HEIGHT = 40;
/** Visible rows above and below the selected one. */
export const ROWS_BESIDE = 2;

const HEIGHT = (2 * ROWS_BESIDE + 1) * ROW_HEIGHT;
/** In milliseconds: a wheel counts as stopped after this time without scrolling. */
const REST = 120;

const isWeb = Platform.OS === 'web';
// In a browser CSS makes the wheel stop at a row; React Native's types don't know these properties.
const snapping = (isWeb ? { scrollSnapType: 'y mandatory' } : {}) as ViewStyle;
const snapped = (isWeb ? { scrollSnapAlign: 'center' } : {}) as ViewStyle;

interface Props {
  label: string;
  options: string[];
  index: number;
  onChange: (index: number) => void;
  /** The part of the width that it takes. */
  share: number;
}

const Row = memoised(({ text, distance }: { text: string; distance: number }) => (
  <View
    pointerEvents="none"
    style={[
      { height: ROW_HEIGHT, justifyContent: 'center', opacity: [1, 0.6, 0.3][distance] ?? 0.1 },
      snapped,
    ]}
  >
    <Text
      large
      medium={distance === 0}
      color="datePicker.default.text"
      numberOfLines={1}
      fixedLines
      maxFontSizeMultiplier={1.4}
      style={[{ textAlign: 'center' }, fixedLetters]}
    >
      {text}
    </Text>
  </View>
));

/** A scrolling wheel of options. Also supports presses, keys and screen readers. */
export const Wheel = ({ label, options, index, onChange, share }: Props) => {
  const drum = useRef<ScrollView>(null);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const shown = useRef(index);
  const [middle, setMiddle] = useState(index);
  const [turns, countTurn] = useReducer((count: number) => count + 1, 0);
  const last = options.length - 1;

  const pick = (row: number) => {
    shown.current = row;
    if (row === index) return;
    onChange(row);
    countTurn();
  };
  const turnTo = (wanted: number) => {
    const row = Math.max(0, Math.min(wanted, last));
    drum.current?.scrollTo({ y: row * ROW_HEIGHT, animated: true });
    pick(row);
  };

  // Browsers ignore `contentOffset`, and can only scroll after the dialog is visible.
  useEffect(() => drum.current?.scrollTo({ y: shown.current * ROW_HEIGHT, animated: false }), []);
  useEffect(() => {
    if (index === shown.current) return;
    shown.current = index;
    drum.current?.scrollTo({ y: index * ROW_HEIGHT, animated: true });
    // Also after a turn that the caller has refused.
  }, [index, turns]);
  useEffect(() => () => clearTimeout(rest.current), []);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const row = Math.max(0, Math.min(Math.round(nativeEvent.contentOffset.y / ROW_HEIGHT), last));
    setMiddle(row);
    clearTimeout(rest.current);
    rest.current = setTimeout(() => pick(row), REST);
  };

  const press = ({ nativeEvent }: GestureResponderEvent) => {
    const { offsetY = nativeEvent.locationY } = nativeEvent as { offsetY?: number };
    turnTo(Math.floor(offsetY / ROW_HEIGHT) - ROWS_BESIDE);
  };

  const pressKey = (event: { key: string; preventDefault: () => void }) => {
    const step = { ArrowUp: -1, ArrowDown: 1, PageUp: -5, PageDown: 5 }[event.key];
    if (!step) return;
    event.preventDefault();
    turnTo(shown.current + step);
  };

  const spoken = {
    ...accessibilityProps({
      accessible: true,
      accessibilityRole: 'adjustable' as const,
      accessibilityLabel: label,
      accessibilityValue: { min: 0, max: last, now: middle, text: options[middle] },
    }),
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
      turnTo(middle + (nativeEvent.actionName === 'increment' ? 1 : -1)),
  };

  return (
    <View {...(!isWeb && spoken)} style={{ flex: share, height: HEIGHT }}>
      <ScrollView
        ref={drum}
        // In a browser the scrolling element itself must be focusable.
        {...(isWeb && { ...spoken, tabIndex: 0, onKeyDown: pressKey })}
        style={[{ borderRadius: 8 }, snapping]}
        contentOffset={{ x: 0, y: index * ROW_HEIGHT }}
        decelerationRate="fast"
        nestedScrollEnabled
        onScroll={follow}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        snapToInterval={ROW_HEIGHT}
      >
        <PressArea
          accessible={false}
          tabIndex={-1}
          onPress={press}
          style={{ paddingVertical: ROWS_BESIDE * ROW_HEIGHT }}
        >
          {options.map((text, row) => (
            <Row key={row} text={text} distance={Math.min(3, Math.abs(row - middle))} />
          ))}
        </PressArea>
      </ScrollView>
    </View>
  );
};
