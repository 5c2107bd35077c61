import type { NormalizedCacheObject, StoreObject } from '@apollo/client/cache';

interface Contents {
  root: StoreObject;
  records: NormalizedCacheObject;
  /** The serialised values, by field of the root query and by id of the record. */
  fields: Map<string, string>;
  ids: Map<string, string>;
}

/** Collects the ids of all records that a value refers to, at any depth. */
const addReferences = (value: unknown, ids: Set<string>) => {
  if (typeof value !== 'object' || value === null) return;
  if ('__ref' in value) ids.add(String(value.__ref));
  else for (const part of Object.values(value)) addReferences(part, ids);
};

/** The latest answer of every query first, then the second latest of each, and so on. */
const byWorth = (fields: string[]) => {
  const seen = new Map<string, number>();
  return fields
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

const lengthOf = (texts: Map<string, string>) => {
  let length = 0;
  for (const text of texts.values()) length += text.length + 1;
  return length;
};

/**
 * Removes values until the rest fits. Answers and the records they refer to are kept first, then other records from
 * the newest to the oldest; the cache keeps them in the order in which they arrived.
 */
export const fit = async (
  { root, records, fields, ids }: Contents,
  limit: number,
  yieldToMain: () => Promise<void>,
) => {
  let room = limit;
  if (lengthOf(fields) + lengthOf(ids) <= room) return;

  const kept = new Set<string>();
  const keep = (text: string, wanted: Set<string>) => {
    let size = text.length + 1;
    for (const id of wanted) {
      if (kept.has(id)) continue;
      size += (ids.get(id)?.length ?? 0) + 1;
      addReferences(records[id], wanted);
    }
    if (size > room) return false;
    room -= size;
    for (const id of wanted) kept.add(id);
    return true;
  };

  for (const field of byWorth([...fields.keys()])) {
    await yieldToMain();
    const wanted = new Set<string>();
    addReferences(root[field], wanted);
    if (!keep(fields.get(field)!, wanted)) fields.delete(field);
  }
  let isFull = false;
  for (const id of [...ids.keys()].toReversed()) {
    await yieldToMain();
    isFull ||= !kept.has(id) && !keep('', new Set([id]));
    if (!kept.has(id)) ids.delete(id);
  }
};
