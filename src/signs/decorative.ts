import { accessibilityProps } from '@/shared/accessibilityProps';

/** For what lies on a row's touchable: presses go through to it, and it says all of this itself. */
export const decorative = accessibilityProps({
  pointerEvents: 'none',
  accessibilityElementsHidden: true,
  importantForAccessibility: 'no-hide-descendants',
} as const);
