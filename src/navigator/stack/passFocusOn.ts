import type { MouseEvent } from 'react';
import { focusHeading } from '@/shared/focusHeading';

/** In milliseconds: some buttons only disappear with the answer to their request. */
const LONGEST_WAIT = 5000;
const LOOK_EVERY = 100;

let search: ReturnType<typeof setInterval> | undefined;

/** When a pressed button disappears, its focus goes to the next one of the screen, or else to the heading. */
export const passFocusOn = ({ target, currentTarget: screen }: MouseEvent) => {
  clearInterval(search);
  const pressed = (target as Element).closest<HTMLElement>('[role=button]');
  if (!pressed) return;
  const buttons = [...screen.querySelectorAll<HTMLElement>('[role=button]')];
  // A button of a dialog isn't among them.
  const following = buttons.includes(pressed) ? buttons.slice(buttons.indexOf(pressed) + 1) : [];
  const end = performance.now() + LONGEST_WAIT;
  search = setInterval(() => {
    if (pressed.isConnected && performance.now() < end) return;
    clearInterval(search);
    if (pressed.isConnected || document.activeElement !== document.body) return;
    const next = following.find(button => button.checkVisibility());
    if (next) next.focus({ preventScroll: true });
    else focusHeading(screen);
  }, LOOK_EVERY);
};
