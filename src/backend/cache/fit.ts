import type { NormalizedCacheObject } from '@apollo/client/cache';

const referencesIn = (value: unknown): string[] => {
  if (typeof value !== 'object' || value === null) return [];
  if ('__ref' in value) return [String(value.__ref)];
  return Object.values(value).flatMap(referencesIn);
};

/** The latest answer of every query first, then the one before it, and so on. */
const byWorth = (rootFields: string[]) => {
  const seen = new Map<string, number>();
  return rootFields
    .toReversed()
    .map(field => {
      const name = field.split('(', 1)[0]!;
      const newer = seen.get(name) ?? 0;
      seen.set(name, newer + 1);
      return { field, newer };
    })
    .sort((one, other) => one.newer - other.newer)
    .map(({ field }) => field);
};

/**
 * Chooses what stays of a cache that is too large to be saved: first the answers with the records that
 * they point to, then the records to which nothing points, the newest first. The cache keeps its entries
 * in the order in which they came.
 */
export const fit = (records: NormalizedCacheObject, texts: Map<string, string>, limit: number) => {
  const { ROOT_QUERY: root = {}, ...others } = records;
  const kept = new Set<string>();
  let room = limit - '{"ROOT_QUERY":{}}'.length;

  const keep = (ids: Iterable<string>, ownSize = 0) => {
    const wanted = new Set(ids);
    let size = ownSize;
    for (const id of wanted) {
      if (kept.has(id) || !others[id]) continue;
      size += (texts.get(id)?.length ?? 0) + 1;
      for (const reference of referencesIn(others[id])) wanted.add(reference);
    }
    if (size > room) return false;
    room -= size;
    for (const id of wanted) kept.add(id);
    return true;
  };

  const fields = byWorth(Object.keys(root)).filter(field =>
    keep(referencesIn(root[field]), JSON.stringify({ [field]: root[field] }).length),
  );
  for (const id of Object.keys(others).toReversed()) {
    if (!kept.has(id) && !keep([id])) break;
  }
  const keptFields = new Set(fields);
  return {
    ROOT_QUERY: Object.fromEntries(Object.entries(root).filter(([field]) => keptFields.has(field))),
    ...Object.fromEntries(Object.entries(others).filter(([id]) => kept.has(id))),
  };
};
