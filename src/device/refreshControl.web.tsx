import { useEffect, useRef, useState, type ReactNode } from 'react';
import { ActivityIndicator, View, type GestureResponderEvent, type RefreshControlProps } from 'react-native';
import { onPhonePress } from './simulated/phone';

export type { RefreshControlProps };

const PULL_TO_REFRESH = 72;
const ROOM_WHILE_REFRESHING = 48;

/** Whether every scrollable element between the touched one and the list is scrolled to its top. */
const isAtTop = (touched: unknown, frame: unknown) => {
  let element = touched instanceof Element ? touched : null;
  while (element && element !== frame) {
    if (element.scrollTop > 0) return false;
    element = element.parentElement;
  }
  return true;
};

const heightOf = ({ touches }: GestureResponderEvent['nativeEvent']) => touches[0]?.pageY ?? 0;

/** Pull to refresh in a browser. `ScrollView` passes itself as the child. */
export const RefreshControl = ({
  refreshing,
  onRefresh,
  enabled = true,
  tintColor,
  colors,
  style,
  children,
}: RefreshControlProps & { children?: ReactNode }) => {
  const [pull, setPull] = useState(0);
  const start = useRef<number | null>(null);
  const canRefresh = enabled && !refreshing && Boolean(onRefresh);

  useEffect(
    () => (canRefresh ? onPhonePress('refresh', () => onRefresh?.()) : undefined),
    [canRefresh, onRefresh],
  );

  const begin = ({ target, currentTarget, nativeEvent }: GestureResponderEvent) => {
    start.current = canRefresh && isAtTop(target, currentTarget) ? heightOf(nativeEvent) : null;
  };
  const move = ({ nativeEvent }: GestureResponderEvent) => {
    if (start.current !== null) setPull(Math.max(0, Math.min(heightOf(nativeEvent) - start.current, 120)));
  };
  const end = () => {
    if (pull >= PULL_TO_REFRESH) onRefresh?.();
    start.current = null;
    setPull(0);
  };

  const room = refreshing ? ROOM_WHILE_REFRESHING : pull / 2;
  return (
    <View
      style={[{ flexGrow: 1, flexShrink: 1 }, style]}
      onTouchStart={begin}
      onTouchMove={move}
      onTouchEnd={end}
      onTouchCancel={end}
    >
      {room > 0 && (
        <View style={{ height: room, justifyContent: 'center', overflow: 'hidden' }}>
          <ActivityIndicator color={tintColor ?? colors?.[0]} />
        </View>
      )}
      {children}
    </View>
  );
};
