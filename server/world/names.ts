import type { LocalName } from './types';

/** Parses a list of names, separated by semicolons and line breaks. */
export const readNames = (table: string): string[] =>
  table
    .split(/[;\n]/)
    .map(name => name.trim())
    .filter(Boolean);

/** Parses "Dutch|French", or one name for both. */
export const readName = (entry: string): LocalName => {
  const [nl = '', fr = nl] = entry.split('|');
  return { nl, fr };
};
