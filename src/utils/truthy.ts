/** Only excludes null and undefined: 0, false and "" pass. */
export const truthy = <Value>(value: Value | null | undefined): value is Value =>
  value !== null && value !== undefined;
