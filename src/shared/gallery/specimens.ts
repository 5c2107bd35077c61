import { buttons } from './buttons';
import { drawings } from './drawings';
import { iconSet } from './iconSet';
import { sheets } from './sheets';
import { surfaces } from './surfaces';
import { texts } from './texts';

/** Every shared component stands here; the page shows them in this order. */
export const specimens = [...buttons, ...texts, ...surfaces, ...sheets, ...drawings, ...iconSet];
