import { Picture } from '../Picture';
import type { Specimen } from './specimen';

export const drawings: Specimen[] = [
  { name: 'Picture', states: { welcome: <Picture name="welcome" style={{ width: '100%', height: 320 }} /> } },
];
