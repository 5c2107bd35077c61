import type { RouteResult } from '@/backend/graphqlOperations';

/** An answer can contain the same route twice, but keys must be unique. */
export const keysOf = (
  routes: Pick<RouteResult, 'id' | 'departureTimestamp' | 'arrivalTimestamp'>[],
): string[] => {
  const counts = new Map<string, number>();
  return routes.map(({ id, departureTimestamp, arrivalTimestamp }) => {
    const key = [id, departureTimestamp, arrivalTimestamp].join('_');
    const count = (counts.get(key) ?? 0) + 1;
    counts.set(key, count);
    return `${key}_${count}`;
  });
};
