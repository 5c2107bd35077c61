import { createContext, type ComponentType } from 'react';

/**
 * Tickets that hold with several operators. Their room knows this one, so it fills the context: they then stand among
 * the operator's own.
 */
export interface JointTickets {
  activeCount: number;
  boughtCount: number;
  hasPendingOrders: boolean;
  refresh: () => void;
  ActiveSection?: ComponentType;
  BoughtSection?: ComponentType;
  /** For developers: stands under the tickets. */
  DebugView?: ComponentType;
  /** What the shop sells of them. */
  BuyableSection?: ComponentType<{ onBought: () => void }>;
}

export const JointTicketsContext = createContext<JointTickets>({
  activeCount: 0,
  boughtCount: 0,
  hasPendingOrders: false,
  refresh: () => {},
});
JointTicketsContext.displayName = 'JointTicketsContext';
