import type { en } from './en';

export type TextKey = keyof typeof en;

/** The texts of a language, with exactly the same keys as the English ones. */
export type Texts = Readonly<Record<TextKey, string>>;
