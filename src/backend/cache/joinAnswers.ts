import type { NormalizedCacheObject } from '@apollo/client/cache';

type Fields<Value> = Record<string, Value>;

const join = <Value>(
  before: Fields<Value> = {},
  now: Fields<Value> = {},
  saved: Fields<Value> = {},
  pick: (key: string) => Value = key => now[key]!,
) => {
  const joined = { ...saved };
  // The cache replaces values that change and keeps the others, so comparing by identity is enough.
  for (const key of Object.keys(now)) {
    if (now[key] !== before[key] || !(key in saved)) joined[key] = pick(key);
  }
  return joined;
};

/**
 * Several tabs of a browser save to the same place: takes what other tabs have `saved`, and adds what this one has
 * changed from `before` to `now`.
 */
export const joinAnswers = (
  before: NormalizedCacheObject,
  now: NormalizedCacheObject,
  saved: NormalizedCacheObject,
): NormalizedCacheObject => join(before, now, saved, id => join(before[id], now[id], saved[id]));
