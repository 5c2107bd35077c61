/** A random number from 0 to 1; the sequence depends on the seed. */
export type Random = () => number;

export const createRandom = (seed: number): Random => {
  let state = seed >>> 0;
  return () => {
    state = (state + 0x6d2b79f5) >>> 0;
    return toFraction(state);
  };
};

/** A hash from 0 to 1: the same numbers always give the same result. */
export const fractionOf = (...values: number[]): number => {
  let state = 0x9e3779b9;
  for (const value of values) state = (Math.imul(state ^ value, 0x85ebca6b) + 0xc2b2ae35) >>> 0;
  return toFraction(state);
};

export const pick = <T>(list: readonly T[], random: Random): T =>
  list[Math.floor(random() * list.length)] as T;

export const shuffle = <T>(list: readonly T[], random: Random): T[] =>
  list
    .map(item => ({ item, place: random() }))
    .sort((a, b) => a.place - b.place)
    .map(({ item }) => item);

const toFraction = (state: number): number => {
  let mixed = Math.imul(state ^ (state >>> 15), state | 1);
  mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
  return ((mixed ^ (mixed >>> 14)) >>> 0) / 0x100000000;
};
