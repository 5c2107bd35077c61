// oxlint-disable-next-line no-restricted-imports -- the one place that may
import { isValidElement, memo, type FunctionComponent } from 'react';

const kinds: unknown[] = [Object.prototype, Array.prototype, null];

/** Plain objects and arrays. React elements, shared values and class instances are compared by identity. */
const isData = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' &&
  value !== null &&
  kinds.includes(Object.getPrototypeOf(value)) &&
  !isValidElement(value);

/** Compares data by value and functions by identity, since equal code can use different variables. */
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
 * `memo` with `isSame` as comparison. Plain `memo` has a bug in React 19.2: an effect event keeps its first function.
 */
export const memoised = <Props extends object>(
  Component: FunctionComponent<Props>,
  areSame: (before: Props, after: Props) => boolean = isSame,
) => memo(Component, areSame);
