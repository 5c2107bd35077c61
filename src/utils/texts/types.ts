import type { en } from './en';

export type TextKey = keyof typeof en;

/** A language's table: the keys of the English one, no more and no less. */
export type Texts = Readonly<Record<TextKey, string>>;
