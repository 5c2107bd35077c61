import { useImperativeHandle, useLayoutEffect, useRef, type Ref } from 'react';
import type { View } from 'react-native';
import { passFocusOn } from './passFocusOn';

/** The button that lost the focus because it was disabled. */
let disabledButton: EventTarget | null = null;

// Stays the same while a dialog that the button has opened takes the focus.
document.addEventListener('focusout', ({ target }) => {
  if (target instanceof HTMLButtonElement && target.disabled) disabledButton = target;
});

/**
 * Browsers take the focus from a button that is disabled, for example while it loads, or that disappears. It gets the
 * focus back afterwards, or passes it on.
 */
export const useKeptFocus = (isDisabled = false, given?: Ref<View>) => {
  const button = useRef<View & HTMLElement>(null);
  useImperativeHandle(given, () => button.current!, []);

  useLayoutEffect(() => {
    if (isDisabled || !disabledButton || disabledButton !== button.current) return;
    disabledButton = null;
    if (document.activeElement === document.body) button.current.focus({ preventScroll: true });
  }, [isDisabled]);

  useLayoutEffect(() => {
    const own = button.current;
    return () => {
      if (own && [document.activeElement, disabledButton].includes(own)) passFocusOn(own);
    };
  }, []);

  return button;
};
