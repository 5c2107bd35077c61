import { NavigationContext } from '@react-navigation/native';
import {
  Children,
  isValidElement,
  useContext,
  useEffect,
  useEffectEvent,
  useRef,
  type ReactNode,
} from 'react';
import { Platform, View, type StyleProp, type ViewStyle } from 'react-native';
import { setAccessibilityFocus } from '@/device/screenReader';

interface Props {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  focusDelay?: number;
  disabled?: boolean;
  onlyOnInitialFocus?: boolean;
  noFocusOnMount?: boolean;
}

/**
 * Moves the screen reader's focus to its first element shortly after mounting, and whenever its screen is shown
 * again.
 */
export const AccessibilityFocuser = ({
  children,
  style,
  focusDelay = 50,
  disabled = false,
  onlyOnInitialFocus = false,
  noFocusOnMount = false,
}: Props) => {
  const navigation = useContext(NavigationContext);
  const view = useRef<View>(null);
  const isPending = useRef(!noFocusOnMount);
  const hasFocused = useRef(false);
  const all = Children.toArray(children);
  const first = all.find(child => isValidElement(child));
  // `Children.toArray` gives each child a key that depends on its position, also counting empty children.
  const firstKey = first?.key;

  const startWait = useEffectEvent(() => {
    if (!isPending.current || disabled || (onlyOnInitialFocus && hasFocused.current)) return;
    setTimeout(() => {
      setAccessibilityFocus(view);
      isPending.current = false;
      hasFocused.current = true;
    }, focusDelay);
  });

  useEffect(() => {
    if (!firstKey) return;
    if (navigation?.isFocused()) isPending.current = true;
    startWait();
    // Browsers restore the focus themselves.
    if (Platform.OS === 'web') return;
    return navigation?.addListener('focus', () => {
      if (isPending.current) return;
      isPending.current = true;
      startWait();
    });
  }, [navigation, firstKey]);

  return all.map(child =>
    child === first ? (
      <View key={firstKey} ref={view} style={style} accessible={Platform.OS === 'android' || undefined}>
        {child}
      </View>
    ) : (
      child
    ),
  );
};
