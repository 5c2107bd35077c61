import { createContext, useState, type ReactNode } from 'react';
import { startNearbyStopsLocations, stopNearbyStopsLocations } from './nearby/positions';

/** Watches the position while at least one component has asked for it; each reason counts once. */
const createAutoUpdate = () => {
  const reasons = new Set<string>();
  return {
    startAutoUpdate: (reason: string) => {
      reasons.add(reason);
      if (reasons.size === 1) startNearbyStopsLocations();
    },
    stopAutoUpdate: (reason: string) => {
      reasons.delete(reason);
      if (reasons.size === 0) stopNearbyStopsLocations();
    },
  };
};

export const NearbyStopsContext = createContext<ReturnType<typeof createAutoUpdate>>({
  startAutoUpdate: () => {},
  stopAutoUpdate: () => {},
});
NearbyStopsContext.displayName = 'NearbyStopsContext';

/** Watches the traveller's position while a list of nearby stops is visible. */
export const NearbyStopsProvider = ({ children }: { children?: ReactNode }) => {
  const [autoUpdate] = useState(createAutoUpdate);
  return <NearbyStopsContext value={autoUpdate}>{children}</NearbyStopsContext>;
};
