import type { Focusable } from './types/screenReader';
import { recordAction, onPhoneChange, phone } from './simulated/phone';

export type { Focusable };

// No page can find out whether a screen reader runs: only the switch tells.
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

/** Read out by a real screen reader too, if one runs. */
export const announceForAccessibility = (text: string) => {
  recordAction('announced', text);
  const element = (region ??= createRegion());
  // While a dialog is open, nothing outside of it is read out.
  const place = [...document.querySelectorAll('dialog[open]')].at(-1) ?? document.body;
  if (element.parentNode !== place) place.append(element);
  // Only a change is read out, so the same text said twice needs a moment of silence between.
  element.textContent = '';
  setTimeout(() => {
    element.textContent = text;
  }, 50);
};

export const setAccessibilityFocus = ({ current }: Focusable) => {
  // Under react-native-web the view behind a ref is the page's own element.
  const element = current as unknown;
  if (!(element instanceof HTMLElement)) return;
  if (element.tabIndex < 0) element.tabIndex = -1;
  element.focus({ preventScroll: true });
};
