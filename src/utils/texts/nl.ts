import { en } from './en';
import type { Texts } from './types';

// English until the translation is whole.
export const nl: Texts = en;
