import type { LocalName } from './types';

/** Names from a table: apart by semicolons and line ends. */
export const readNames = (table: string): string[] =>
  table
    .split(/[;\n]/)
    .map(name => name.trim())
    .filter(Boolean);

/** "Dutch|French", or one name for both. */
export const readName = (entry: string): LocalName => {
  const [nl = '', fr = nl] = entry.split('|');
  return { nl, fr };
};
