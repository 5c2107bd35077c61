import type { NormalizedCacheObject } from '@apollo/client/cache';

type Fields<Value> = Record<string, Value>;

const join = <Value>(
  before: Fields<Value> = {},
  now: Fields<Value> = {},
  saved: Fields<Value> = {},
  pick: (key: string) => Value = key => now[key]!,
) => {
  const joined = { ...saved };
  // The cache replaces what changes and leaves the rest as it is.
  for (const key of Object.keys(now)) {
    if (now[key] !== before[key] || !(key in saved)) joined[key] = pick(key);
  }
  return joined;
};

/**
 * Several tabs of a browser save to the same place. What other pages have `saved` stays, but for what this one has changed
 * from `before` to `now`.
 */
export const joinAnswers = (
  before: NormalizedCacheObject,
  now: NormalizedCacheObject,
  saved: NormalizedCacheObject,
): NormalizedCacheObject => join(before, now, saved, id => join(before[id], now[id], saved[id]));
