/** On phones, screen readers and keyboards reach every element of a list by themselves. */
export const arrowKeys = {};

export const tabStop = (_isSelected: boolean): { tabIndex?: 0 | -1 } => ({});
