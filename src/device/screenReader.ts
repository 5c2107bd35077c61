import { AccessibilityInfo } from 'react-native';
import type { Focusable } from './types/screenReader';

export type { Focusable };

export const isScreenReaderEnabled = (): Promise<boolean> => AccessibilityInfo.isScreenReaderEnabled();

export const addScreenReaderListener = (listener: (isEnabled: boolean) => void) => {
  const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', listener);
  return () => subscription.remove();
};

export const announceForAccessibility = (text: string) => AccessibilityInfo.announceForAccessibility(text);

/** Moves the screen reader's focus to a view; does nothing while the view isn't mounted. */
export const setAccessibilityFocus = ({ current }: Focusable) => {
  if (current) AccessibilityInfo.sendAccessibilityEvent(current, 'focus');
};
