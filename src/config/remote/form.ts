const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * Whether a remote value has the same structure as the built-in one: the same types at every level, and all fields
 * except the `optional` ones. Where the built-in value is empty, anything passes.
 */
export const hasFormOf = (
  model: unknown,
  value: unknown,
  optional: (field: string) => boolean = () => false,
): boolean => {
  if (model === null || model === undefined) return true;
  if (Array.isArray(model)) {
    return Array.isArray(value) && value.every(item => hasFormOf(model[0], item, optional));
  }
  if (!isRecord(model)) return typeof value === typeof model && !Number.isNaN(value);
  if (!isRecord(value)) return false;
  return Object.entries(model).every(([field, part]) =>
    value[field] === undefined || value[field] === null
      ? optional(field) || part === undefined || part === null
      : hasFormOf(part, value[field], optional),
  );
};
