/** Moves the focus to the first visible heading, where screen readers and the Tab key go on. */
export const focusHeading = (root: ParentNode) => {
  const headings = [...root.querySelectorAll<HTMLElement>('h1, [role=heading]')];
  const heading = headings.find(one => one.checkVisibility());
  if (!heading) return;
  heading.tabIndex = -1;
  heading.focus({ preventScroll: true });
};
