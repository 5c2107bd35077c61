import { createContext, type ComponentType } from 'react';

/**
 * Tickets that hold with several operators. Their room knows this one, so it fills the context: they then stand among
 * the operator's own.
 */
export interface JointTickets {
  activeCount: number;
  boughtCount: number;
  hasPendingOrders: boolean;
  /** Unless they are known nobody may say that there are none; their section tells of a failure. */
  activeTicketsAre: 'known' | 'awaited' | 'failed';
  refresh: () => void;
  ActiveSection?: ComponentType;
  BoughtSection?: ComponentType;
  /** Why a traveller who seems to have none may have some all the same. */
  BoughtNotice?: ComponentType;
  /** For developers: stands under the tickets. */
  DebugView?: ComponentType;
  /** What the shop sells of them. */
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
