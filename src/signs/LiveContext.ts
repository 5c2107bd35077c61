import { createContext } from 'react';

/** False when the departures are no longer being refreshed. */
export const LiveContext = createContext(true);
LiveContext.displayName = 'LiveContext';
