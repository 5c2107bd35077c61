import type { AccessibilityProps } from 'react-native';

const hints = new Map<string, string>();

/** Each hint stands once in the page, unseen, for all that it describes. */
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

/** React Native for web knows the ARIA names only, and would drop hints, states, values and hidden parts in silence. */
export const accessibilityProps = <Props extends AccessibilityProps>(props: Props): Props => {
  const { accessibilityState: state, accessibilityValue: value, accessibilityHint: hint } = props;
  const hidden =
    props.accessibilityElementsHidden || props.importantForAccessibility === 'no-hide-descendants';
  if (!hint?.trim() && !state && !value && !hidden) return props;
  // A browser calls a selected button pressed in, and a selected radio button checked.
  const isButton = props.accessibilityRole === 'button';
  const isRadio = props.accessibilityRole === 'radio';
  return {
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

/** Of the browser's roles only a picture's lets the label stand for all that is inside. */
export const asOneElement = (accessibilityLabel?: string, _hint?: string): AccessibilityProps =>
  accessibilityLabel ? { role: 'img', accessibilityLabel } : {};
