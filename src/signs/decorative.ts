import { accessibilityProps } from '@/shared/accessibilityProps';

/**
 * For views above a row's touchable: lets presses through, and hides them from screen readers, since the touchable's
 * label has the same information.
 */
export const decorative = accessibilityProps({
  pointerEvents: 'none',
  accessibilityElementsHidden: true,
  importantForAccessibility: 'no-hide-descendants',
} as const);
