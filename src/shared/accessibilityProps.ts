import type { AccessibilityProps } from 'react-native';

/** Phones understand the toolkit's accessibility properties as they are; the browser's side translates them. */
export const accessibilityProps = <Props extends object>(props: Props): Props => props;

/** For a view that screen readers take for one thing, with words of its own instead of those inside. */
export const asOneElement = (
  accessibilityLabel?: string,
  accessibilityHint?: string,
): AccessibilityProps => ({
  accessible: true,
  accessibilityRole: 'text',
  accessibilityLabel,
  accessibilityHint,
});
