import { createContext, type ComponentType } from 'react';

/**
 * Tickets that are valid with several operators. By context, since their room imports this one; they are shown among
 * the operator's own tickets.
 */
export interface JointTickets {
  activeCount: number;
  boughtCount: number;
  hasPendingOrders: boolean;
  /** Only "known" allows to say that there are no tickets. */
  activeTicketsAre: 'known' | 'awaited' | 'failed';
  refresh: () => void;
  ActiveSection?: ComponentType;
  BoughtSection?: ComponentType;
  /** Explains why the list may be incomplete. */
  BoughtNotice?: ComponentType;
  /** For developers: shown below the tickets. */
  DebugView?: ComponentType;
  /** Their section in the shop. */
  BuyableSection?: ComponentType<{ onBought: () => void }>;
}

export const noJointTickets: JointTickets = {
  activeCount: 0,
  boughtCount: 0,
  hasPendingOrders: false,
  activeTicketsAre: 'known',
  refresh: () => {},
};

export const JointTicketsContext = createContext(noJointTickets);
JointTicketsContext.displayName = 'JointTicketsContext';
