import type { Place } from './menuPlace';

/** Safari doesn't focus a pressed button. */
export const openerPlace = (): Place | undefined =>
  document.activeElement?.matches('button, [role=button]')
    ? document.activeElement.getBoundingClientRect()
    : undefined;
