import { createContext } from 'react';

/** Whether the times around are still followed. Where nobody says otherwise they are. */
export const LiveContext = createContext(true);
LiveContext.displayName = 'LiveContext';
