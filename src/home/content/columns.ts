/**
 * Divides widgets with these sizes into columns, in order, so that the tallest column is as small as possible and none
 * stays empty.
 */
export const divideIntoColumns = (sizes: number[], count: number) => {
  const fill = (most: number) => {
    const columns: number[][] = [[]];
    let height = 0;
    for (const [index, size] of sizes.entries()) {
      const isOneForEach = index > 0 && sizes.length - index <= count - columns.length;
      if (height + size > most || isOneForEach) {
        columns.push([]);
        height = 0;
      }
      columns.at(-1)!.push(index);
      height += size;
    }
    return columns;
  };
  let most = Math.max(0, ...sizes);
  while (fill(most).length > count) most += 1;
  return fill(most);
};
