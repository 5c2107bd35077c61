type Fields = Record<string, unknown>;
type Slices = Record<string, string>;

const isSame = (one: unknown, other: unknown) =>
  one === other || JSON.stringify(one) === JSON.stringify(other);

/** Applies the changes from `before` to `next` to `saved`. */
const apply = <Value>(
  before: Record<string, Value>,
  next: Record<string, Value>,
  saved: Record<string, Value>,
  join: (key: string) => Value | undefined = key => next[key],
) => {
  const merged = { ...saved };
  for (const key of Object.keys({ ...before, ...next })) {
    if (isSame(before[key], next[key])) continue;
    const value = join(key);
    if (value === undefined) delete merged[key];
    else merged[key] = value;
  }
  return merged;
};

const read = <Content>(text = '{}') => JSON.parse(text) as Content;

/**
 * Several tabs of a browser save to the same place. Each only writes the fields that it has changed, so that it
 * doesn't undo the others' changes.
 */
export const mergeSaves = (before: string | undefined, next: string, saved: string) => {
  const [known, own, others] = [read<Slices>(before), read<Slices>(next), read<Slices>(saved)];
  const joinFields = (slice: string) =>
    own[slice] &&
    JSON.stringify(apply(read<Fields>(known[slice]), read<Fields>(own[slice]), read<Fields>(others[slice])));
  return JSON.stringify(apply(known, own, others, joinFields));
};
