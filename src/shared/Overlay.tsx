import { useContext, useDeferredValue, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing, Modal, Platform, Pressable, StyleSheet } from 'react-native';
import { SafeAreaView, type Edge } from 'react-native-safe-area-context';
import { useIsFocused } from '@/navigation/useIsFocused';
import type { OverlayProps } from './dialog/overlayProps';
import { OnTopContext } from './OnTop';
import { useCover } from './uncover';

// A modal of Android reaches under the system's buttons. What stands in it keeps clear of the status bar by itself.
const covered: Edge[] = Platform.OS === 'android' ? ['right', 'bottom', 'left'] : [];

const Layer = ({ dimming, fades, onClose, children }: OverlayProps) => {
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const easing = Easing.out(Easing.cubic);
    Animated.timing(progress, { toValue: 1, duration: 250, easing, useNativeDriver: true }).start();
  }, [progress]);

  const opacity = progress.interpolate({ inputRange: [0, 1], outputRange: [0, dimming] });
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [400, 0] });
  return (
    <>
      <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: '#000000', opacity }]} />
      <Pressable accessible={false} style={StyleSheet.absoluteFill} onPress={onClose} />
      <SafeAreaView edges={covered} pointerEvents="box-none" style={{ flex: 1 }}>
        <Animated.View
          accessibilityViewIsModal
          onAccessibilityEscape={onClose}
          pointerEvents="box-none"
          style={[{ flex: 1 }, fades ? { opacity: progress } : { transform: [{ translateY }] }]}
        >
          {children}
        </Animated.View>
      </SafeAreaView>
      {useContext(OnTopContext)}
    </>
  );
};

/** A layer over everything, for what must be answered first. */
export const Overlay = (props: OverlayProps) => {
  const { mustBeAnswered, onClose, onHidden } = props;
  // It belongs to its screen, and never lies over the next one.
  const isOpen = useIsFocused() && props.isOpen;
  useCover(isOpen, mustBeAnswered, onClose);
  // One step late, because an iPhone shows no second modal before the first has gone.
  const isDue = useDeferredValue(isOpen, false);
  const wasOpen = useRef(false);
  const hide = useEffectEvent(() => onHidden?.());

  useEffect(() => {
    if (wasOpen.current && !isOpen) hide();
    wasOpen.current = isOpen;
  }, [isOpen]);

  return (
    <Modal transparent statusBarTranslucent visible={isOpen && isDue} onRequestClose={onClose}>
      <Layer {...props} />
    </Modal>
  );
};
