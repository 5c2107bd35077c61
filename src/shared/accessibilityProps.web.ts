import type { AccessibilityProps } from 'react-native';

const hints = new Map<string, string>();

/** Creates a hidden element for each hint, which `aria-describedby` refers to. */
const idOfHint = (hint: string) => {
  const known = hints.get(hint);
  if (known) return known;
  const element = document.createElement('span');
  element.id = `hint-${hints.size}`;
  element.hidden = true;
  element.textContent = hint;
  document.body.append(element);
  hints.set(hint, element.id);
  return element.id;
};

/**
 * react-native-web only supports ARIA names, and silently ignores React Native's hints, states, values and hidden
 * elements.
 */
export const accessibilityProps = <Props extends AccessibilityProps>(props: Props): Props => {
  const { accessibilityState: state, accessibilityValue: value, accessibilityHint: hint } = props;
  const hidden =
    props.accessibilityElementsHidden || props.importantForAccessibility === 'no-hide-descendants';
  const isHeading = props.accessibilityRole === 'header';
  if (!hint?.trim() && !state && !value && !hidden && !isHeading) return props;
  // ARIA uses "pressed" for selected buttons and "checked" for selected radio buttons.
  const isButton = props.accessibilityRole === 'button';
  const isRadio = props.accessibilityRole === 'radio';
  return {
    // Of a section, if nothing else is given.
    ...(isHeading && { 'aria-level': 2 }),
    ...props,
    'aria-hidden': hidden || props['aria-hidden'],
    'aria-busy': state?.busy,
    'aria-checked': state?.checked ?? (isRadio ? state?.selected : undefined),
    'aria-describedby': hint?.trim() ? idOfHint(hint) : undefined,
    'aria-disabled': state?.disabled,
    'aria-expanded': state?.expanded,
    'aria-pressed': isButton ? state?.selected : undefined,
    'aria-selected': isButton || isRadio ? undefined : state?.selected,
    'aria-valuemax': value?.max,
    'aria-valuemin': value?.min,
    'aria-valuenow': value?.now,
    'aria-valuetext': value?.text,
  };
};

export const asHeading = (level: 1 | 2 | 3): object => ({ role: 'heading', 'aria-level': level });

/** In ARIA only the role of an image replaces the content by the label. */
export const asOneElement = (accessibilityLabel?: string, _hint?: string): AccessibilityProps =>
  accessibilityLabel ? { role: 'img', accessibilityLabel } : {};
