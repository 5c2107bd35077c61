import type { PersistedState } from 'redux-persist';

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : value === null ? 'null' : typeof value);

/** Null is accepted for numbers and texts, but not for lists and objects. */
const fits = (first: unknown, saved: unknown) =>
  first === undefined ||
  first === null ||
  kindOf(saved) === kindOf(first) ||
  (saved === null && typeof first !== 'object');

const languages: unknown[] = ['nl', 'fr', 'en'];
const isSound = (field: string, first: unknown, saved: unknown) => {
  if (field === 'currentLanguage') return languages.includes(saved);
  // The lists of widgets have no first value that would show their type; the slice around them is also called so.
  if (['widgets', 'baseWidgets'].includes(field) && !first) return Array.isArray(saved);
  return fits(first, saved);
};

const mend = (first: unknown, saved: unknown): unknown => {
  // JSON turns undefined into null, and no screen expects that in a list.
  if (Array.isArray(saved)) return saved.filter(entry => entry !== null);
  if (!first || kindOf(saved) !== 'object') return saved;
  const initial = new Map<string, unknown>(Object.entries(first));
  const fields = Object.entries(saved as object).map(([field, value]: [string, unknown]) => {
    const known = initial.get(field);
    return [field, isSound(field, known, value) ? mend(known, value) : known];
  });
  return Object.fromEntries(fields);
};

/**
 * Gives fields of an unexpected type their initial value again, and removes empty entries from lists. Only goes as deep
 * as the initial state, so that a long history doesn't delay the start.
 */
export const sanitizeState = (initial: object, saved: PersistedState) =>
  mend(initial, saved) as PersistedState;
