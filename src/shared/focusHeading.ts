/** Moves the focus to the first visible heading, where screen readers and the Tab key go on. False without one. */
export const focusHeading = (root: ParentNode) => {
  const headings = [...root.querySelectorAll<HTMLElement>('h1, [role=heading]')];
  const heading = headings.find(one => one.checkVisibility());
  if (!heading) return false;
  heading.tabIndex = -1;
  heading.focus({ preventScroll: true });
  return true;
};
