import { createContext, useContext } from 'react';
import type { TolviaLanguage } from '@/device/tolvia';
import type { JointTickets, ListStatus } from '@/shop/jointTickets';
import type { TolviaActiveTicket, TolviaBoughtTicket, TolviaBuyableProduct } from './sdk/records';

/** The state of the joint ticket on this phone. Empty while the feature is off. */
export interface TolviaValue {
  isInitialized: boolean;
  /** The wallet that is open in the partner's software; may belong to another account. */
  walletId?: string;
  tolviaSDKEnvironment?: string;
  /** Asks for the operator, then activates the ticket for it. Also used to transfer to another operator. */
  activate: (contractSerialNumber: string, tariffId: number) => void;
  /** True from the choice of the operator until the lists are refreshed. */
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
  activeTicketsAre: ListStatus;
  boughtTicketsAre: ListStatus;
  /** The open wallet belongs to another account. */
  isIdOutOfSync: boolean;
  /** The open wallet belongs to the current account. Only then may its tickets be changed. */
  isOwnWallet: boolean;
  setLanguage: (language: TolviaLanguage) => void;
}

/** The values for this room's screens and for the screens with all tickets. */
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
  boughtTicketsAre: 'known',
  isIdOutOfSync: false,
  isOwnWallet: false,
  setLanguage: nothing,
};

export const TolviaContext = createContext(switchedOff);
TolviaContext.displayName = 'TolviaContext';

export const useTolvia = () => useContext(TolviaContext);
