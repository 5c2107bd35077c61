const partsOf = (version: string) => version.split('.').map(part => Number.parseInt(part, 10) || 0);

/** Below zero when the first of two dotted versions is the older one, above zero when it is the newer one. */
export const compareVersions = (first: string, second: string): number => {
  const [one, other] = [partsOf(first), partsOf(second)];
  const longest = Math.max(one.length, other.length);
  for (let index = 0; index < longest; index += 1) {
    const difference = (one[index] ?? 0) - (other[index] ?? 0);
    if (difference) return difference;
  }
  return 0;
};
