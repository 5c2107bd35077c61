import { RAIL_WIDTH } from './sizes';

/** The tabs, or a sheet that leaves room for them: after a link, the sheet is there before the tabs. */
const ids = ['rail', 'beside-rail'];

/** The tabs aren't there before the traveller has entered, or while questions cover them. */
export const railWidth = () =>
  ids.some(id => document.getElementById(id)?.checkVisibility()) ? RAIL_WIDTH : 0;
