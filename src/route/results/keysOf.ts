import type { RouteResult } from '@/backend/graphqlOperations';

/** One answer may hold the same journey twice, and each row needs a key of its own. */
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
