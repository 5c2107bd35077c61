export const isTransparencyReduced = async (): Promise<boolean> =>
  matchMedia('(prefers-reduced-transparency: reduce)').matches;
