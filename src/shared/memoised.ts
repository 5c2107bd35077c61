// oxlint-disable-next-line no-restricted-imports -- the one place that may
import { isValidElement, memo, type FunctionComponent } from 'react';

const kinds: unknown[] = [Object.prototype, Array.prototype, null];

/** Plain data. An element, a shared value or another object with a life of its own is the same only by itself. */
const isData = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' &&
  value !== null &&
  kinds.includes(Object.getPrototypeOf(value)) &&
  !isValidElement(value);

/** Data is the same by its value, a function only by itself: two of the same text can do different things. */
export const isSame = (one: unknown, other: unknown): boolean => {
  if (Object.is(one, other)) return true;
  if (one instanceof Date && other instanceof Date) return one.getTime() === other.getTime();
  if (!isData(one) || !isData(other) || Array.isArray(one) !== Array.isArray(other)) return false;
  const names = Object.keys(one);
  return (
    names.length === Object.keys(other).length &&
    names.every(name => Object.hasOwn(other, name) && isSame(one[name], other[name]))
  );
};

/**
 * Draws a component again only when it would show or do something else. Always with a comparison: inside a plain `memo`
 * React 19.2 keeps the first `useEffectEvent`.
 */
export const memoised = <Props extends object>(
  Component: FunctionComponent<Props>,
  areSame: (before: Props, after: Props) => boolean = isSame,
) => memo(Component, areSame);
