/** Appends the stops that aren't in the list yet. */
export const mergeStops = <Stop extends { id: string }>(existing: Stop[], incoming: Stop[]): Stop[] => {
  const known = new Set(existing.map(({ id }) => id));
  return [...existing, ...incoming.filter(({ id }) => !known.has(id))];
};
