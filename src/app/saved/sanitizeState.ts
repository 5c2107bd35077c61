import type { PersistedState } from 'redux-persist';

type Fields = Record<string, unknown>;

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : value === null ? 'null' : typeof value);

/** Numbers and texts may be null; lists and records may not. */
const fits = (first: unknown, saved: unknown) =>
  first === undefined || first === null || kindOf(saved) === kindOf(first)
    ? true
    : saved === null && typeof first !== 'object';

const languages: unknown[] = ['nl', 'fr', 'en'];
const isSound = (field: string, first: unknown, saved: unknown) =>
  field === 'currentLanguage' ? languages.includes(saved) : fits(first, saved);

/** Leaves out of a saved state what the app could not start with: those fields begin with their first value again. */
export const sanitizeState = (initial: object, saved: PersistedState): PersistedState => {
  if (!saved) return saved;
  const slices = Object.entries(saved).flatMap(([name, slice]: [string, unknown]) => {
    const first = (initial as Record<string, Fields | undefined>)[name];
    if (!first) return [[name, slice]];
    if (kindOf(slice) !== 'object') return [];
    const fields = Object.entries(slice as Fields).filter(([field, value]) =>
      isSound(field, first[field], value),
    );
    return [[name, Object.fromEntries(fields)]];
  });
  return Object.fromEntries(slices) as PersistedState;
};
