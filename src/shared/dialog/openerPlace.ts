import type { Place } from './menuPlace';

/** Where the button is that was just pressed; unknown on phones, where menus are at the bottom. */
export const openerPlace = (): Place | undefined => undefined;
