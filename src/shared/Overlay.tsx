import { useContext, useDeferredValue, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing, Modal, Platform, StyleSheet } from 'react-native';
import { SafeAreaView, type Edge } from 'react-native-safe-area-context';
import { useIsFocused } from '@/navigation/useIsFocused';
import type { OverlayProps } from './dialog/overlayProps';
import { OnTopContext } from './OnTop';
import { useOpenOverlay } from './closeOverlays';
import { PressArea } from './Touchable';

// A modal on Android extends below the system's buttons. Its content handles the status bar itself.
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
      <PressArea accessible={false} style={StyleSheet.absoluteFill} onPress={onClose} />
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

/** A modal layer above everything else. */
export const Overlay = (props: OverlayProps) => {
  const { mustBeAnswered, onClose, onHidden } = props;
  // Closed while another screen covers the one it belongs to.
  const isOpen = useIsFocused() && props.isOpen;
  useOpenOverlay(isOpen, mustBeAnswered, onClose);
  // Delayed by one render: iOS can't show a modal before the last one has been removed.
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
