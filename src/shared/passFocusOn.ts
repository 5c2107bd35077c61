import { focusHeading } from './focusHeading';

const parentsOf = (element: HTMLElement): HTMLElement[] =>
  element.parentElement ? [element.parentElement, ...parentsOf(element.parentElement)] : [];

/**
 * For a focused button that is about to disappear: the next one below the same heading gets the focus, or else the
 * heading.
 */
export const passFocusOn = (button: HTMLElement) => {
  const buttons = [...document.querySelectorAll<HTMLElement>('[role=button]')];
  const following = buttons.slice(buttons.indexOf(button) + 1);
  const parents = parentsOf(button);
  // Afterwards, since its neighbours may disappear with it, and what appears may take the focus.
  queueMicrotask(() => {
    if (document.activeElement !== document.body) return;
    const section = parents.find(parent => parent.isConnected && focusHeading(parent));
    // Those that are hidden or disabled don't take it.
    following.some(each => {
      if (section?.contains(each)) each.focus({ preventScroll: true });
      return document.activeElement === each;
    });
  });
};
