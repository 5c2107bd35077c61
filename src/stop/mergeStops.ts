/** Adds the stops that are new to a list; those it holds stay as they are. */
export const mergeStops = <Stop extends { id: string }>(existing: Stop[], incoming: Stop[]): Stop[] => {
  const known = new Set(existing.map(({ id }) => id));
  return [...existing, ...incoming.filter(({ id }) => !known.has(id))];
};
