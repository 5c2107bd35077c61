import { createContext, useContext } from 'react';
import type { TolviaLanguage } from '@/device/tolvia';
import type { JointTickets } from '@/shop/jointTickets';
import type { TolviaActiveTicket, TolviaBoughtTicket, TolviaBuyableProduct } from './sdk/records';

/** What the phone knows of the joint ticket. Nothing, and nothing happens, while it is switched off. */
export interface TolviaValue {
  isInitialized: boolean;
  /** The wallet that the partner's software has open, which may be that of another account. */
  walletId?: string;
  tolviaSDKEnvironment?: string;
  /** Lets the traveller choose a company and activates the ticket for it, or for a further one. */
  activate: (contractSerialNumber: string, tariffId: number) => void;
  /** True from the question for the company until the lists are fresh. */
  isActivatingContract: boolean;
  refresh: () => Promise<void> | void;
  hasPendingOrders: boolean;
  init: () => void;
  reconnect: () => void;
  isInstalling: boolean;
  isConnecting: boolean;
  isRefreshing: boolean;
  /** For developers. */
  error?: string;
  buyableProducts: TolviaBuyableProduct[];
  boughtTickets: TolviaBoughtTicket[];
  activeTickets: TolviaActiveTicket[];
  activeTicketsAre: JointTickets['activeTicketsAre'];
  /** The open wallet belongs to another account than the one that is signed in. */
  isIdOutOfSync: boolean;
  /** The open wallet is known to be the traveller's own: only then may something happen to what is in it. */
  isOwnWallet: boolean;
  setLanguage: (language: TolviaLanguage) => void;
}

/** What the room tells the screens: its own, and those of all tickets. */
export interface TolviaState {
  tolvia: TolviaValue;
  tickets: JointTickets;
}

const nothing = () => undefined;

export const switchedOff: TolviaValue = {
  isInitialized: false,
  activate: nothing,
  isActivatingContract: false,
  refresh: nothing,
  hasPendingOrders: false,
  init: nothing,
  reconnect: nothing,
  isInstalling: false,
  isConnecting: false,
  isRefreshing: false,
  buyableProducts: [],
  boughtTickets: [],
  activeTickets: [],
  activeTicketsAre: 'known',
  isIdOutOfSync: false,
  isOwnWallet: false,
  setLanguage: nothing,
};

export const TolviaContext = createContext(switchedOff);
TolviaContext.displayName = 'TolviaContext';

export const useTolvia = () => useContext(TolviaContext);
