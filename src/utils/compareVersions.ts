const partsOf = (version: string) => version.split('.').map(part => Number.parseInt(part, 10) || 0);

/** Negative if the first version is older, positive if it is newer. */
export const compareVersions = (first: string, second: string): number => {
  const [one, other] = [partsOf(first), partsOf(second)];
  const longest = Math.max(one.length, other.length);
  for (let index = 0; index < longest; index += 1) {
    const difference = (one[index] ?? 0) - (other[index] ?? 0);
    if (difference) return difference;
  }
  return 0;
};
