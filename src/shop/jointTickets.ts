import { createContext, type ComponentType } from 'react';

/** Only a list that is "known" may be called empty. */
export type ListStatus = 'known' | 'awaited' | 'failed';

export interface JointSectionProps {
  /** Shows only the ticket that matters most: the newest active one, or the first to expire. */
  isSingle?: boolean;
}

/**
 * Tickets that are valid with several operators. By context, since their room imports this one; they are shown among
 * the operator's own tickets.
 */
export interface JointTickets {
  activeCount: number;
  boughtCount: number;
  hasPendingOrders: boolean;
  activeTicketsAre: ListStatus;
  boughtTicketsAre: ListStatus;
  refresh: () => void;
  ActiveSection?: ComponentType<JointSectionProps>;
  BoughtSection?: ComponentType<JointSectionProps>;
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
  boughtTicketsAre: 'known',
  refresh: () => {},
};

/** For a traveller who may have such tickets, until they are loaded. */
export const awaitedJointTickets: JointTickets = {
  ...noJointTickets,
  activeTicketsAre: 'awaited',
  boughtTicketsAre: 'awaited',
};

export const hasNoJointTickets = (tickets: JointTickets) =>
  !tickets.activeCount &&
  !tickets.boughtCount &&
  tickets.activeTicketsAre === 'known' &&
  tickets.boughtTicketsAre === 'known';

export const JointTicketsContext = createContext(noJointTickets);
JointTicketsContext.displayName = 'JointTicketsContext';
