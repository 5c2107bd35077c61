import type { Focusable } from './types/screenReader';
import { recordAction, onPhoneChange, phone } from './simulated/phone';

export type { Focusable };

// Pages can't detect a screen reader, so the simulated phone has a switch for it.
export const isScreenReaderEnabled = async (): Promise<boolean> => phone.state.hasScreenReader;

export const addScreenReaderListener = (listener: (isEnabled: boolean) => void) => {
  let known = phone.state.hasScreenReader;
  return onPhoneChange(() => {
    const isEnabled = phone.state.hasScreenReader;
    if (isEnabled === known) return;
    known = isEnabled;
    listener(isEnabled);
  });
};

let region: HTMLElement | undefined;

const createRegion = () => {
  const element = document.createElement('div');
  element.setAttribute('aria-live', 'polite');
  Object.assign(element.style, { position: 'absolute', width: '1px', height: '1px', overflow: 'hidden' });
  element.style.clipPath = 'inset(50%)';
  return element;
};

/** In milliseconds; longer than screen readers take to notice a text. */
const SAID_AFTER = 5000;

let clearing: ReturnType<typeof setTimeout>;

/** Uses a live region, so that real screen readers read it, too. */
export const announceForAccessibility = (text: string) => {
  recordAction('announced', text);
  const element = (region ??= createRegion());
  // While a dialog is open, screen readers ignore everything outside it.
  const place = [...document.querySelectorAll('dialog[open]')].at(-1) ?? document.body;
  if (element.parentNode !== place) place.append(element);
  // Screen readers only read changes, so the same text must disappear for a moment first.
  element.textContent = '';
  setTimeout(() => {
    element.textContent = text;
  }, 50);
  // Else whoever reads the page finds it at the end.
  clearTimeout(clearing);
  clearing = setTimeout(() => {
    element.textContent = '';
  }, SAID_AFTER);
};

export const setAccessibilityFocus = ({ current }: Focusable) => {
  // With react-native-web, a view's ref is its DOM element.
  const element = current as unknown;
  if (!(element instanceof HTMLElement)) return;
  if (element.tabIndex < 0) element.tabIndex = -1;
  element.focus({ preventScroll: true });
};
