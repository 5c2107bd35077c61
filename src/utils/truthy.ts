/** What is there: 0, false and an empty text are. */
export const truthy = <Value>(value: Value | null | undefined): value is Value =>
  value !== null && value !== undefined;
