import type { AccessibilityProps } from 'react-native';

/** Android hides elements from screen readers by another property than iOS. */
export const accessibilityProps = <Props extends AccessibilityProps>(props: Props): Props =>
  props.accessibilityElementsHidden ? { importantForAccessibility: 'no-hide-descendants', ...props } : props;

/**
 * Makes the view around a button a heading: 1 for the title of a screen, 2 for its sections, 3 for the cards in them.
 * Only in browsers, since on phones headings have no levels and buttons are found by themselves.
 */
export const asHeading = (_level: 1 | 2 | 3): object => ({});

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
