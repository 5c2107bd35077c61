/** For buttons above a panel, which disappear when the panel covers the whole map. */
export const besideMap = (index: number) => {
  'worklet';
  return { opacity: Math.max(0, Math.min(1, 2 - index)) };
};
