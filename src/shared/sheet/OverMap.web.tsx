import { createContext, useContext, type ReactNode } from 'react';
import { createPortal } from 'react-dom';

/**
 * The container above the map for a sheet that is beside it; null until it is mounted, undefined for other sheets.
 */
export const BesideContext = createContext<HTMLElement | null | undefined>(undefined);
BesideContext.displayName = 'BesideContext';

/** For buttons above the map: on the sheet's upper edge, or at the map's lower edge if the sheet is beside it. */
export const OverMap = ({ children }: { children: ReactNode }) => {
  const place = useContext(BesideContext);
  if (place === undefined) return children;
  return place && createPortal(children, place);
};

export const useIsMovable = (): boolean => useContext(BesideContext) === undefined;
