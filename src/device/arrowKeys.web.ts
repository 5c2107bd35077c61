import type { KeyboardEvent } from 'react';

const steps: Record<string, number> = { ArrowLeft: -1, ArrowUp: -1, ArrowRight: 1, ArrowDown: 1 };

/** For a list of tabs: the arrow keys move the focus within it, in a circle. */
export const arrowKeys = {
  onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
    const step = steps[event.key];
    const items = [...event.currentTarget.children] as HTMLElement[];
    const index = items.findIndex(item => item === document.activeElement);
    if (!step || index < 0) return;
    event.preventDefault();
    items.at((index + step) % items.length)?.focus();
  },
};

/** For each tab: the Tab key only stops at the selected one. */
export const tabStop = (isSelected: boolean): { tabIndex?: 0 | -1 } => ({ tabIndex: isSelected ? 0 : -1 });
