/** For what floats above a panel: the highest panel leaves nothing of the map to act on. */
export const besideMap = (index: number) => {
  'worklet';
  return { opacity: Math.max(0, Math.min(1, 2 - index)) };
};
