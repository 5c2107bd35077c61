import type { AccessibilityProps } from 'react-native';

/** React Native for web knows the ARIA names only, and would drop states, values and hidden parts in silence. */
export const accessibilityProps = <Props extends AccessibilityProps>(props: Props): Props => {
  const { accessibilityState: state, accessibilityValue: value } = props;
  const hidden =
    props.accessibilityElementsHidden || props.importantForAccessibility === 'no-hide-descendants';
  if (!state && !value && !hidden) return props;
  // What a browser calls a selected button is one that is pressed in.
  const isButton = props.accessibilityRole === 'button';
  return {
    ...props,
    'aria-hidden': hidden || props['aria-hidden'],
    'aria-busy': state?.busy,
    'aria-checked': state?.checked,
    'aria-disabled': state?.disabled,
    'aria-expanded': state?.expanded,
    'aria-pressed': isButton ? state?.selected : undefined,
    'aria-selected': isButton ? undefined : state?.selected,
    'aria-valuemax': value?.max,
    'aria-valuemin': value?.min,
    'aria-valuenow': value?.now,
    'aria-valuetext': value?.text,
  };
};

/** Of the browser's roles only a picture's lets the label stand for all that is inside. */
export const asOneElement = (accessibilityLabel?: string, _hint?: string): AccessibilityProps =>
  accessibilityLabel ? { role: 'img', accessibilityLabel } : {};
