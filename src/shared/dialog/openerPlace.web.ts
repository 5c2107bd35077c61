import type { Place } from './menuPlace';

/** The focused button; unknown in Safari, which doesn't focus a pressed one. */
export const openerPlace = (): Place | undefined =>
  document.activeElement?.matches('button, [role=button]')
    ? document.activeElement.getBoundingClientRect()
    : undefined;
