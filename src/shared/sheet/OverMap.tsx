import type { ReactNode } from 'react';

/** For buttons above the map: on phones they are on the sheet's upper edge. */
export const OverMap = ({ children }: { children: ReactNode }) => children;

/** Whether the sheet can be moved. */
export const useIsMovable = (): boolean => true;
