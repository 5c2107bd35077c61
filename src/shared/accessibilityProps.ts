import type { AccessibilityProps } from 'react-native';

/** Only browsers need a conversion. */
export const accessibilityProps = <Props extends object>(props: Props): Props => props;

/** Makes a view a single element for screen readers, with its own label instead of its content. */
export const asOneElement = (
  accessibilityLabel?: string,
  accessibilityHint?: string,
): AccessibilityProps => ({
  accessible: true,
  accessibilityRole: 'text',
  accessibilityLabel,
  accessibilityHint,
});
