import { useCallback, useContext, useState } from 'react';
import { Platform, StatusBar, type LayoutChangeEvent } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { hasNotch } from '@/device/facts';
import { useRailWidth } from './railWidth';

/** The distance between a dialog and the safe area. */
export const DIALOG_MARGIN = { left: 16, right: 16, top: 16, bottom: 16 };

export interface Size {
  width: number;
  height: number;
}

/** The size of a view, undefined before its layout, and the `onLayout` that measures it. */
export const useComponentDimensions = () => {
  const [size, setSize] = useState<Size>();
  const measure = useCallback(({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    setSize({ width: layout.width, height: layout.height });
  }, []);
  return [size, measure] as const;
};

/**
 * On Android a dialog also covers the status bar; on an iPhone with a notch it may be closer to the lower edge. In a
 * wide window it is centred over the area beside the tabs, as the screens are.
 */
export const useCorrectedSafeAreaInsets = () => {
  const { top, left, right } = useContext(SafeAreaInsetsContext) ?? { top: 0, left: 0, right: 0 };
  const statusBar = Platform.OS === 'android' ? (StatusBar.currentHeight ?? 0) : 0;
  const rail = useRailWidth();
  return {
    top: top + statusBar,
    bottom: Platform.OS === 'ios' && hasNotch ? 14 : 0,
    left: left + rail,
    right,
  };
};
