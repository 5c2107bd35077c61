export const isPresent = <T>(value: T | null | undefined): value is T =>
  value !== undefined && value !== null;

/** Null passes. */
export const isDefined = <T>(value: T | undefined): value is T => value !== undefined;

/** Undefined passes. */
export const isFilled = <T>(value: T | null): value is T => value !== null;

type WithPresent<T, K extends keyof T> = T & { [P in K]-?: NonNullable<T[P]> };

export const hasPresentKey =
  <K extends PropertyKey>(key: K) =>
  <T extends { [P in K]?: unknown }>(record: T): record is WithPresent<T, K> =>
    isPresent(record[key]);

export const hasValueAtKey =
  <K extends PropertyKey, V extends string | number | boolean | null | undefined>(key: K, value: V) =>
  <T extends { [P in K]?: unknown }>(record: T): record is T & { [P in K]: V } =>
    record[key] === value;
