import type { PersistedState } from 'redux-persist';

type Fields = Record<string, unknown>;

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : value === null ? 'null' : typeof value);

/** Null is accepted for numbers and texts, but not for lists and objects. */
const fits = (first: unknown, saved: unknown) =>
  first === undefined || first === null || kindOf(saved) === kindOf(first)
    ? true
    : saved === null && typeof first !== 'object';

const languages: unknown[] = ['nl', 'fr', 'en'];
const isSound = (field: string, first: unknown, saved: unknown) =>
  field === 'currentLanguage' ? languages.includes(saved) : fits(first, saved);

/** Removes fields with an unexpected type, which get their initial value again. */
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
