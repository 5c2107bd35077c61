import type { ReactNode } from 'react';

/** What floats over the map: on a phone it rides on the sheet's upper edge. */
export const OverMap = ({ children }: { children: ReactNode }) => children;

/** Whether the sheet can be moved at all. */
export const useIsMovable = (): boolean => true;
