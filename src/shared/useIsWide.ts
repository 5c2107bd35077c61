/** Whether a panel stands beside its map: on phones it always lies over it. */
export const useIsWide = (): boolean => false;
