import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { asOneElement } from '@/shared/accessibilityProps';
import { SafeTouchable } from '@/shared/SafeTouchable';

interface Props {
  accessibilityLabel: string;
  /** Describes what a press does. */
  accessibilityHint?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A part of a step that is one element for screen readers, and a button if it has an `onPress`. */
export const Spoken = ({ accessibilityLabel, accessibilityHint, onPress, ...props }: Props) =>
  onPress ? (
    <SafeTouchable
      {...props}
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      activeOpacity={0.7}
      onPress={onPress}
    />
  ) : (
    <View {...props} {...asOneElement(accessibilityLabel)} />
  );
