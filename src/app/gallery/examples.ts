import { buttons } from './buttons';
import { codes } from './codes';
import { dialogs } from './dialogs';
import { drawings } from './drawings';
import { furniture } from './furniture';
import { iconSet } from './iconSet';
import { inputs } from './inputs';
import { notices } from './notices';
import { permissions } from './permissions';
import { pickers } from './pickers';
import { surfaces } from './surfaces';
import { texts } from './texts';

/** All shared components, in the order of the page. */
export const examples = [
  ...buttons,
  ...texts,
  ...surfaces,
  ...notices,
  ...permissions,
  ...furniture,
  ...dialogs,
  ...codes,
  ...pickers,
  ...inputs,
  ...drawings,
  ...iconSet,
];
