import { createContext, useContext, type ReactNode } from 'react';
import { createPortal } from 'react-dom';

/** The place over the map of a sheet that stands beside it; null while that is being made. */
export const BesideContext = createContext<HTMLElement | null | undefined>(undefined);
BesideContext.displayName = 'BesideContext';

/** What floats over the map rides on the sheet's upper edge, or stands at the map's lower edge beside the sheet. */
export const OverMap = ({ children }: { children: ReactNode }) => {
  const place = useContext(BesideContext);
  if (place === undefined) return children;
  return place && createPortal(children, place);
};

export const useIsMovable = (): boolean => useContext(BesideContext) === undefined;
